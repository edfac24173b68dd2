/*
 * Offers the smart scene functions through `sdk`, renaming them on the way: `editSmartScene`
 * becomes `putSmartScene`. Order requests add the id of the plug-in's device themselves, so
 * callers don't pass it.
 */
import { setSmartSceneParams } from '../devices/management';
import { sceneIds } from '../devices/sceneIds';
import { byHost } from '../foreign/byHost';
import { hostGlobals } from '../host/hostGlobals';
import { sdk } from '../host/modules';

/**
 * Reads the id at each call, so a value set after loading counts. The host gets a text even when
 * no id is known.
 */
const device = () => hostGlobals.deviceId ?? '';

/**
 * The async form makes the refusal a rejected promise, like other failures of these members.
 */
const noScenes = async (): Promise<never> => {
  throw new Error('Mi App does not support scene.');
};

export const sceneMembers = {
  ...byHost({
    getSmartSceneInfo: [sdk.get('getSmartScenes', 0)],
    getSmartSceneList: [sdk.get('getSmartSceneList', 1)],
    syncSmartSceneInfo: [sdk.get('syncSmartScenes', 1)],
    executeSmartScene: [sdk.get('executeSmartScene', 1)],
    deleteSmartScene: [sdk.get('deleteSmartScene', 1)],
    editSmartScene: [sdk.get('putSmartScene', 2)],
    editSmartSceneName: [sdk.get('updateSmartScene', 2)],
    editSmartSceneTimer: [sdk.get('putSmartSceneTriggers', 2)],
    notifyNativeUpdateSceneDataSource: [sdk.tell('notifyNativeUpdateSceneDataSource', 0)],
    getSceneOrders: [
      async () => sceneIds(await sdk.ask('getSceneOrders', 1)([device()]), device()),
      noScenes,
    ],
    setSceneOrders: [(orders: unknown) => sdk.ask('setSceneOrders', 2)(orders, device()), noScenes],
  }),
  setSmartSceneParams,
};
