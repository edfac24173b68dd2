import { filter, Subscription, timeout } from 'rxjs';
import { online } from '../limits/limits';
import { QXLog } from '../log/QXLog';
import { loadForUser } from '../session/loadForUser';
import { sessionEndObservable } from '../session/signedInUser';
import { loadOrder } from '../state/loadOrder';
import type { DeviceShareService } from './DeviceShareService';
import type { DeviceShareUseCase } from './DeviceShareUseCase';
import type { QXDeviceShareModel } from './QXDeviceShareModel';
import { ShareTimeType } from './ShareTimeType';
import type { IotReceivedDevice, IotSharedDevice } from './shareRecords';

export interface DeviceShareState {
  /** The user's devices that others use too. */
  dataList: IotSharedDevice[];
  /** What others share with the user. */
  receivedDevices: IotReceivedDevice[];
  /** Some received share waits for an answer. */
  hasPendingDevices: boolean;
  /** No subscription has had an answer yet. */
  loading: boolean;
  /** It took too long to hear of the devices: nobody knows whether there are any. */
  hasFailed: boolean;
  /** How long the next share will hold. */
  selectedTimeType: ShareTimeType;
  fetchSharedDevices(): Promise<void>;
  fetchReceivedDevices(): Promise<void>;
  getDeviceShareStatus(duid: string): IotReceivedDevice['status'] | undefined;
  isSharedByOthers(duid: string): boolean;
  isSharedToOthers(duid: string): boolean;
  acceptShareDevice(uuid: string, token: string): void;
  removeDeviceShareHistoryUser(user: string): void;
  removeDeviceShare(ids: string): void;
  rejectShareDevice(token: string): void;
  cancelShareDevice(by: string, byType: string, ids: string[]): void;
  /** Follows the devices until the subscription ends. */
  subscribeDevices(): Subscription;
  unsubscribeDevices(subscription: Subscription): void;
  refreshDevices(): void;
  claerStore(): void;
  setSelectedTimeType(type: ShareTimeType): void;
}

interface Services {
  qxDeviceShareService: DeviceShareService;
  qxDeviceShareUseCase: DeviceShareUseCase;
}

/**
 * The store's contents. Plug-ins differ in the form in which they keep the devices. `services` is a function, since
 * services begin to read when they are built.
 */
export const deviceShareState =
  <Kept extends object>(services: () => Services, keep: (devices: QXDeviceShareModel[]) => Kept) =>
  (
    set: (change: Partial<DeviceShareState> | (Partial<DeviceShareState> & Kept)) => void,
    get: () => DeviceShareState,
  ): DeviceShareState & Kept => {
    const beginShared = loadOrder();
    const beginReceived = loadOrder();
    const nothing = () => ({
      ...keep([]),
      ...{ dataList: [], receivedDevices: [], hasPendingDevices: false, hasFailed: false },
    });
    sessionEndObservable.subscribe(() => set({ ...nothing(), loading: true }));
    return {
      ...nothing(),
      loading: true,
      selectedTimeType: ShareTimeType.UNLIMITED_TIME,

      async fetchSharedDevices() {
        const isNewest = beginShared();
        try {
          const { getSharedDevices } = services().qxDeviceShareService;
          const dataList = await loadForUser(async () => (await getSharedDevices()) ?? []);
          if (dataList && isNewest()) set({ dataList });
        } catch (error) {
          QXLog.error('Failed to fetch shared devices:', error);
        }
      },
      async fetchReceivedDevices() {
        const isNewest = beginReceived();
        try {
          const { getReceivedDevices } = services().qxDeviceShareService;
          const receivedDevices = await loadForUser(async () => (await getReceivedDevices()) ?? []);
          if (receivedDevices && isNewest()) set({ receivedDevices });
        } catch (error) {
          QXLog.error('Failed to fetch received devices:', error);
        }
      },

      getDeviceShareStatus: duid => get().receivedDevices.find(isOf(duid))?.status,
      isSharedByOthers: duid => get().receivedDevices.some(isOf(duid)),
      isSharedToOthers: duid => get().dataList.some(isOf(duid)),

      acceptShareDevice(uuid, token) {
        const accepted = services().qxDeviceShareService.acceptShareDevice(uuid, token);
        unawaited('acceptShareDevice', accepted.then(get().fetchReceivedDevices));
      },
      rejectShareDevice(token) {
        const rejected = services().qxDeviceShareService.rejectShareDevice(token);
        unawaited('rejectShareDevice', rejected.then(get().fetchReceivedDevices));
      },
      removeDeviceShareHistoryUser(user) {
        const removed = services().qxDeviceShareService.removeDeviceShareHistoryUser(user);
        unawaited('removeDeviceShareHistoryUser', removed);
      },
      removeDeviceShare(ids) {
        unawaited('removeDeviceShare', services().qxDeviceShareService.removeDeviceShare(ids));
      },
      cancelShareDevice(by, byType, ids) {
        unawaited('cancelShareDevice', services().qxDeviceShareService.cancelShareDevice(by, byType, ids));
      },

      subscribeDevices() {
        set({ loading: true, hasFailed: false });
        const { qxDeviceShareUseCase } = services();
        const lists = qxDeviceShareUseCase.getDeviceListObservable();
        // Until the phone has told of its devices there seem to be none, which no page should say.
        const loaded = lists.pipe(
          filter(devices => devices !== null),
          timeout({ first: online.within, with: () => lists }),
        );
        const both = new Subscription();
        both.add(
          loaded.subscribe({
            next: devices =>
              set({ ...(devices && keep(devices)), loading: false, hasFailed: devices === null }),
            error(error) {
              QXLog.error('Error fetching device list:', error);
              set({ loading: false, hasFailed: true });
            },
          }),
        );
        both.add(
          qxDeviceShareUseCase.hasPendingDevicesObservable.subscribe({
            next: hasPendingDevices => set({ hasPendingDevices }),
            error: error => QXLog.error('Error fetching pending devices status:', error),
          }),
        );
        return both;
      },
      unsubscribeDevices: subscription => subscription.unsubscribe(),
      refreshDevices: () => unawaited('refreshDevices', services().qxDeviceShareUseCase.refresh()),
      claerStore: () => set({ ...nothing(), loading: false }),
      setSelectedTimeType: selectedTimeType => set({ selectedTimeType }),
    };
  };

const isOf =
  (duid: string) =>
  (device: { duid: string }): boolean =>
    device.duid === duid;

/** Whoever started the request has gone on: a failure can only be told to the log. */
const unawaited = (action: string, request: Promise<unknown>): void => {
  request.catch(error => QXLog.error('deviceShareStore', action, error));
};
