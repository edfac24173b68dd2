import { QXPluginMultiDevice } from '@norvane/sdk/src/host/QXPluginMultiDevice';
import { type Outcome, QXPluginSDK, type Told } from '@norvane/sdk/src/host/QXPluginSDK';
import { personal } from '@norvane/sdk/src/limits/limits';
import { callbackAnswer } from '../host/callbackAnswer';
import { methodDoor } from '../host/methodDoor';
import { devices, sdk } from '../host/modules';
import { offered } from '../host/offered';
import { sceneIds } from './sceneIds';

/** Calls a method of the device itself. */
export const callMethod = (
  duid: string,
  method: string,
  params: unknown,
  extra: unknown,
  callback: Outcome,
): void => devices.tell(methodDoor(params), 5)(duid, method, params, extra, callback);

export const enterDeviceMainPage = (duid: string, params: object, callback: Told = () => {}) =>
  devices.get('enterDeviceMainPage', 3)(duid, params, callback);

export const enterDeviceMainPlugin = (duid: string, params: object = {}) =>
  callbackAnswer(personal, callback =>
    offered(QXPluginMultiDevice?.enterDeviceMainPage)(duid, params, callback),
  );

export const enterDeviceMainPluginForce = (duid: string) =>
  callbackAnswer(personal, callback =>
    offered(QXPluginMultiDevice?.forceEnterDeviceMainPage)(duid, true, {}, callback),
  );

export const getCardPluginInfo = devices.get('getCardPluginInfo', 1);
export const getCardSafeAreaInsets = devices.get('getCardSafeAreaInsets', 1);
export const getDevScope = devices.get('getDevScope', 1);
export const getDeviceModelInfo = devices.get('getDeviceModelInfo', 1);
export const getRemoteDeviceModelInfo = devices.get('getRemoteDeviceModelInfo', 1);
export const getDeviceName = devices.get('getDeviceName', 1);
export const getDeviceOnlineStatus = devices.get('getDeviceOnlineStatus', 1);
export const getDevicePictures = devices.get('getDevicePictures', 1);
export const isShareDevice = devices.get('isShareDevice', 1);
export const isSupportScene = devices.get('isSupportScene', 1);
export const getSmartSceneList = devices.get('getSmartSceneList', 1);
export const showDeviceMenu = devices.get('showDeviceMenu', 1);
export const executeSmartScene = devices.get('executeSmartScene', 2);

export const getSceneOrders = async (duid: string) =>
  sceneIds(await devices.ask('getSceneOrders', 1)([duid]), duid);

/** Starts the plug-in again. */
export const reload = (): void =>
  QXPluginSDK?.reload ? sdk.tell('reload', 0)() : devices.tell('reload', 0)();
