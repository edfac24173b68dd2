import { QXPluginMultiDevice } from '@norvane/sdk/src/host/QXPluginMultiDevice';
import { type Outcome, QXPluginSDK, type Told } from '@norvane/sdk/src/host/QXPluginSDK';
import { personal } from '@norvane/sdk/src/limits/limits';
import { callbackAnswer } from '../host/callbackAnswer';
import { callMethodName } from '../host/callMethodName';
import { multiDevice, pluginSDK } from '../host/deviceServices';
import { required } from '../host/required';
import { sceneIds } from './sceneIds';

/** Calls a method of the device itself. */
export const callMethod = (
  duid: string,
  method: string,
  params: unknown,
  extra: unknown,
  callback: Outcome,
): void => multiDevice.tell(callMethodName(params), 5)(duid, method, params, extra, callback);

export const enterDeviceMainPage = (duid: string, params: object, callback: Told = () => {}) =>
  multiDevice.get('enterDeviceMainPage', 3)(duid, params, callback);

export const enterDeviceMainPlugin = (duid: string, params: object = {}) =>
  callbackAnswer(personal, callback =>
    required(QXPluginMultiDevice?.enterDeviceMainPage)(duid, params, callback),
  );

export const enterDeviceMainPluginForce = (duid: string) =>
  callbackAnswer(personal, callback =>
    required(QXPluginMultiDevice?.forceEnterDeviceMainPage)(duid, true, {}, callback),
  );

export const getCardPluginInfo = multiDevice.get('getCardPluginInfo', 1);
export const getCardSafeAreaInsets = multiDevice.get('getCardSafeAreaInsets', 1);
export const getDevScope = multiDevice.get('getDevScope', 1);
export const getDeviceModelInfo = multiDevice.get('getDeviceModelInfo', 1);
export const getRemoteDeviceModelInfo = multiDevice.get('getRemoteDeviceModelInfo', 1);
export const getDeviceName = multiDevice.get('getDeviceName', 1);
export const getDeviceOnlineStatus = multiDevice.get('getDeviceOnlineStatus', 1);
export const getDevicePictures = multiDevice.get('getDevicePictures', 1);
export const isShareDevice = multiDevice.get('isShareDevice', 1);
export const isSupportScene = multiDevice.get('isSupportScene', 1);
export const getSmartSceneList = multiDevice.get('getSmartSceneList', 1);
export const showDeviceMenu = multiDevice.get('showDeviceMenu', 1);
export const executeSmartScene = multiDevice.get('executeSmartScene', 2);

export const getSceneOrders = async (duid: string) =>
  sceneIds(await multiDevice.ask('getSceneOrders', 1)([duid]), duid);

/** Starts the plug-in again. */
export const reload = (): void =>
  QXPluginSDK?.reload ? pluginSDK.tell('reload', 0)() : multiDevice.tell('reload', 0)();
