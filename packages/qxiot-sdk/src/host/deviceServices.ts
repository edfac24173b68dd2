import { QXPluginMultiDevice } from '@norvane/sdk/src/host/QXPluginMultiDevice';
import { QXPluginSDK } from '@norvane/sdk/src/host/QXPluginSDK';
import { hostMethods } from './hostMethods';

/** Services for the plug-in of one device. */
export const pluginSDK = hostMethods(QXPluginSDK);
/** Services for plug-ins that deal with several devices. */
export const multiDevice = hostMethods(QXPluginMultiDevice);
