import { online } from '../limits/limits';
import { tableModule } from '../platform/modules';
import { hostContract } from './hostContract';
import type { Outcome, SceneOrders, Told } from './QXPluginSDK';

/** Asks the host about one device. Some hosts answer at once, others with a promise. */
type AboutDevice<Answer = unknown> = (duid: string) => Answer | PromiseLike<Answer>;

/** Services for plug-ins that deal with several devices. Older hosts lack some. */
export interface QXPluginMultiDeviceSpec {
  readonly apiLevel?: number;
  reload?(): unknown;
  callMethod?(duid: string, method: string, params: unknown, extra: unknown, callback: Outcome): unknown;
  callMethodWithObject?(
    duid: string,
    method: string,
    params: unknown,
    extra: unknown,
    callback: Outcome,
  ): unknown;
  enterDeviceMainPage?(duid: string, params: object, callback: Told): unknown;
  forceEnterDeviceMainPage?(duid: string, isForced: true, params: object, callback: Told): unknown;
  getCardPluginInfo?: AboutDevice;
  getCardSafeAreaInsets?: AboutDevice;
  getDevScope?: AboutDevice;
  getDeviceModelInfo?: AboutDevice;
  getRemoteDeviceModelInfo?: AboutDevice;
  getDeviceName?: AboutDevice<string>;
  getDeviceOnlineStatus?: AboutDevice<boolean>;
  getDevicePictures?: AboutDevice;
  isShareDevice?: AboutDevice<boolean>;
  isSupportScene?: AboutDevice<boolean>;
  getSmartSceneList?: AboutDevice;
  showDeviceMenu?: AboutDevice;
  executeSmartScene?(first: unknown, second: unknown): unknown;
  getRoomList?(duid: string): Promise<unknown>;
  getShareDeviceRooms?(duid: string): Promise<unknown>;
  getSceneOrders?(duids: string[]): Promise<SceneOrders | null>;
}

export const QXPluginMultiDevice = hostContract(tableModule<QXPluginMultiDeviceSpec>('QXPluginMultiDevice'), {
  getRoomList: { ...online, isRecord: 'exact' },
  getShareDeviceRooms: { ...online, isRecord: 'exact' },
  getSceneOrders: { ...online, isRecord: true },
});
