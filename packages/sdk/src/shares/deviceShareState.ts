import { filter, Subscription, timeout, withLatestFrom } from 'rxjs';
import type { DeviceService } from '../devices/DeviceService';
import { online } from '../limits/limits';
import { attempt } from '../log/attempt';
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
  /** The devices that the user shares with others. */
  dataList: IotSharedDevice[];
  /** The devices that others share, or offer to share, with the user. */
  receivedDevices: IotReceivedDevice[];
  /** True when another user offers a device and waits for an answer. */
  hasPendingDevices: boolean;
  /** True until the first list has arrived. */
  loading: boolean;
  /** True when the devices couldn't be loaded in time, so nobody knows whether there are any. */
  hasFailed: boolean;
  /** The duration that the user has chosen for the next share. */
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
  /** Keeps the store up to date until the subscription ends. */
  subscribeDevices(): Subscription;
  unsubscribeDevices(subscription: Subscription): void;
  refreshDevices(): void;
  claerStore(): void;
  setSelectedTimeType(type: ShareTimeType): void;
}

interface Services {
  qxDeviceService: DeviceService;
  qxDeviceShareService: DeviceShareService;
  qxDeviceShareUseCase: DeviceShareUseCase;
}

/**
 * The state and actions of a store of device shares. `keep` turns the devices into the form that the plug-in's store
 * needs. `services` is a function, because services start reading when they are built.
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
      dataList: [],
      receivedDevices: [],
      hasPendingDevices: false,
      hasFailed: false,
    });
    sessionEndObservable.subscribe(() => set({ ...nothing(), loading: true }));
    return {
      ...nothing(),
      loading: true,
      selectedTimeType: ShareTimeType.UNLIMITED_TIME,

      async fetchSharedDevices() {
        const takeOver = beginShared();
        const { getSharedDevices } = services().qxDeviceShareService;
        const asked = loadForUser(async () => (await getSharedDevices()) ?? []);
        const dataList = await attempt('Failed to fetch shared devices:', asked);
        if (dataList && takeOver()) set({ dataList });
      },
      async fetchReceivedDevices() {
        const takeOver = beginReceived();
        const { getReceivedDevices } = services().qxDeviceShareService;
        const asked = loadForUser(async () => (await getReceivedDevices()) ?? []);
        const receivedDevices = await attempt('Failed to fetch received devices:', asked);
        if (receivedDevices && takeOver()) set({ receivedDevices });
      },

      getDeviceShareStatus: duid => get().receivedDevices.find(isOf(duid))?.status,
      isSharedByOthers: duid => get().receivedDevices.some(isOf(duid)),
      isSharedToOthers: duid => get().dataList.some(isOf(duid)),

      acceptShareDevice(uuid, token) {
        const accepted = services().qxDeviceShareService.acceptShareDevice(uuid, token);
        attempt('acceptShareDevice', accepted.then(get().fetchReceivedDevices));
      },
      rejectShareDevice(token) {
        const rejected = services().qxDeviceShareService.rejectShareDevice(token);
        attempt('rejectShareDevice', rejected.then(get().fetchReceivedDevices));
      },
      removeDeviceShareHistoryUser(user) {
        const removed = services().qxDeviceShareService.removeDeviceShareHistoryUser(user);
        attempt('removeDeviceShareHistoryUser', removed);
      },
      removeDeviceShare(ids) {
        attempt('removeDeviceShare', services().qxDeviceShareService.removeDeviceShare(ids));
      },
      cancelShareDevice(by, byType, ids) {
        attempt('cancelShareDevice', services().qxDeviceShareService.cancelShareDevice(by, byType, ids));
      },

      subscribeDevices() {
        set({ loading: true, hasFailed: false });
        const { qxDeviceService, qxDeviceShareUseCase } = services();
        const lists = qxDeviceShareUseCase
          .getDeviceListObservable()
          .pipe(withLatestFrom(qxDeviceService.homeObservable));
        // Without a list, the home or the catalogue is still loading, unless the phone app can't tell the home.
        const loaded = lists.pipe(
          filter(([devices, home]) => devices !== null || home === 'unknown'),
          timeout({ first: online.within, with: () => lists }),
        );
        const both = new Subscription();
        both.add(
          loaded.subscribe({
            next: ([devices]) =>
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
      refreshDevices() {
        attempt('refreshDevices', services().qxDeviceShareUseCase.refresh());
      },
      claerStore: () => set({ ...nothing(), loading: false }),
      setSelectedTimeType: selectedTimeType => set({ selectedTimeType }),
    };
  };

const isOf =
  (duid: string) =>
  (device: { duid: string }): boolean =>
    device.duid === duid;
