import { QXPluginSDK } from '@norvane/sdk/src/host/QXPluginSDK';
import { hostGlobals } from '../host/hostGlobals';
import { sdk } from '../host/modules';

export const deleteDevice = sdk.ask('deleteDevice', 0);
export const openChangeDeviceName = sdk.tell('openChangeDeviceName', 0);
/** The host knows the device: what callers pass stays here. */
export const openDeleteDevice = (_device?: unknown) => sdk.tell('openDeleteDevice', 0)();
export const openDeviceSharePage = () => sdk.tell('openDeviceSharePage', 1)(hostGlobals.deviceId ?? '');
export const setSmartSceneParams = (first: unknown, second: unknown): unknown =>
  QXPluginSDK?.setSmartSceneParams
    ? sdk.get('setSmartSceneParams', 2)(first, second)
    : Promise.reject('Native method not found.');
