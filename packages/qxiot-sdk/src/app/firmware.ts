/*
 * Asks the host for `getLastVersionInfo`, and tells whether it has that method at all.
 */
import { QXPluginSDK } from '@norvane/sdk/src/host/QXPluginSDK';
import { pluginSDK } from '../host/deviceServices';

export const getFirmwareVersion = pluginSDK.ask('getLastVersionInfo', 0);
export const isSupportFirmwareVersion = () => Boolean(QXPluginSDK?.getLastVersionInfo);
