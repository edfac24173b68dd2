import { QXPluginSDK } from '@norvane/sdk/src/host/QXPluginSDK';
import { pluginSDK } from '../host/deviceServices';
import type { HostAnswer } from '../host/HostAnswer';
import { ownDeviceId } from '../host/hostGlobals';

export const deleteDevice = pluginSDK.ask('deleteDevice', 0);
export const openChangeDeviceName = pluginSDK.tell('openChangeDeviceName', 0);
/** The phone app knows which device to delete, so the argument isn't passed on. */
export const openDeleteDevice = (_device?: unknown) => pluginSDK.tell('openDeleteDevice', 0)();
export const openDeviceSharePage = () => pluginSDK.tell('openDeviceSharePage', 1)(ownDeviceId());
export const setSmartSceneParams = (first: unknown, second: unknown): HostAnswer<unknown> =>
  QXPluginSDK?.setSmartSceneParams
    ? pluginSDK.get('setSmartSceneParams', 2)(first, second)
    : Promise.reject('Native method not found.');
