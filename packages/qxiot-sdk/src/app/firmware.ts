import { QXPluginSDK } from '@norvane/sdk/src/host/QXPluginSDK';
import { sdk } from '../host/modules';

export const getFirmwareVersion = sdk.ask('getLastVersionInfo', 0);
export const isSupportFirmwareVersion = () => Boolean(QXPluginSDK?.getLastVersionInfo);
