/*
 * Maps the scene functions that plug-ins call to the host's methods, many of which have other
 * names: `editSmartSceneName` calls `updateSmartScene`. Only the two order members have a Mi App
 * side, which refuses.
 */
import { setSmartSceneParams } from '../devices/management';
import { sceneIds } from '../devices/sceneIds';
import { byHost } from '../foreign/byHost';
import { pluginSDK } from '../host/deviceServices';
import { ownDeviceId } from '../host/hostGlobals';

/**
 * Being async, it rejects instead of throwing, so a caller's `catch` works as with a failed
 * request.
 */
const noScenes = async (): Promise<never> => {
  throw new Error('Mi App does not support scene.');
};

/**
 * Reading the orders takes a list with the device's id, while setting them takes the bare id after
 * the orders. `sceneIds` then gets the answer together with the same id.
 */
export const sceneMembers = {
  ...byHost({
    getSmartSceneInfo: [pluginSDK.get('getSmartScenes', 0)],
    getSmartSceneList: [pluginSDK.get('getSmartSceneList', 1)],
    syncSmartSceneInfo: [pluginSDK.get('syncSmartScenes', 1)],
    executeSmartScene: [pluginSDK.get('executeSmartScene', 1)],
    deleteSmartScene: [pluginSDK.get('deleteSmartScene', 1)],
    editSmartScene: [pluginSDK.get('putSmartScene', 2)],
    editSmartSceneName: [pluginSDK.get('updateSmartScene', 2)],
    editSmartSceneTimer: [pluginSDK.get('putSmartSceneTriggers', 2)],
    notifyNativeUpdateSceneDataSource: [pluginSDK.tell('notifyNativeUpdateSceneDataSource', 0)],
    getSceneOrders: [
      async () => sceneIds(await pluginSDK.ask('getSceneOrders', 1)([ownDeviceId()]), ownDeviceId()),
      noScenes,
    ],
    setSceneOrders: [
      (orders: unknown) => pluginSDK.ask('setSceneOrders', 2)(orders, ownDeviceId()),
      noScenes,
    ],
  }),
  setSmartSceneParams,
};
