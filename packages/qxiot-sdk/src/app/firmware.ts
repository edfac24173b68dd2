import { QXPluginSDK } from '@norvane/sdk/src/host/QXPluginSDK';
import { pluginSDK } from '../host/modules';

export const getFirmwareVersion = pluginSDK.ask('getLastVersionInfo', 0);
export const isSupportFirmwareVersion = () => Boolean(QXPluginSDK?.getLastVersionInfo);
