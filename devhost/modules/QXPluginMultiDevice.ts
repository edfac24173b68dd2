import type { QXPluginMultiDeviceSpec } from '../../packages/sdk/src/host/QXPluginMultiDevice';
import { deviceOf, isInReach, productOf, tellDevice } from '../devices';
import { type Implementation, outcomeCallback, takes, unread, valueCallback } from '../hostModule';
import { hostApp } from './hostApp';
import { picturesOf } from './QXAmbitDeviceTurboModule';

const callMethod = outcomeCallback(5, async (duid: string) => tellDevice(await deviceOf(duid)));
const modelOf = unread(1, async (duid: string) => productOf(await deviceOf(duid)));
const rooms = takes(1, () => []);

/** The homes of this phone have neither rooms nor scenes. */
export const QXPluginMultiDevice: Partial<Implementation<QXPluginMultiDeviceSpec>> = {
  apiLevel: hostApp.apiLevel,
  reload: () => location.reload(),
  callMethod,
  callMethodWithObject: callMethod,
  enterDeviceMainPage: valueCallback(3, () => true),
  forceEnterDeviceMainPage: valueCallback(4, () => true),
  showDeviceMenu: takes(1, () => undefined),
  getDeviceName: takes(1, async duid => (await deviceOf(duid)).name),
  getDeviceOnlineStatus: takes(1, async duid => isInReach(await deviceOf(duid))),
  isShareDevice: takes(1, async duid => Boolean((await deviceOf(duid)).share)),
  getDeviceModelInfo: modelOf,
  getRemoteDeviceModelInfo: modelOf,
  getDevicePictures: unread(1, picturesOf),
  getRoomList: rooms,
  getShareDeviceRooms: rooms,
  isSupportScene: takes(1, () => false),
  getSceneOrders: takes(1, () => ({ result: [] })),
};
