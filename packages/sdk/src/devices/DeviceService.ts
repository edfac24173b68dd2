import { combineLatest, map, type Observable } from 'rxjs';
import type { IotDeviceApi } from '../cloud/iot/IotDeviceApi';
import { transformIotResponsePromise, transformResponsePromise } from '../cloud/serviceReplies';
import type { HomeApi } from '../cloud/user/HomeApi';
import type { HomeService } from '../homes/HomeService';
import { attempt } from '../log/attempt';
import { QXLog } from '../log/QXLog';
import type { FeatureCacheService, HomeID } from '../session/FeatureCacheService';
import { loadForUser } from '../session/loadForUser';
import { markSession } from '../session/signedInUser';
import { userValue } from '../session/userValue';
import type { HomeDevices, IotDevice, IotProduct } from './HomeDevices';
import { homeIn } from './homeIn';
import { mergeAndSortDevices } from './mergeAndSortDevices';

export interface Home {
  devices: IotDevice[];
  products: IotProduct[];
}

/** The devices of the user's home and their IoT products. Both are null until they are first loaded. */
export class DeviceService {
  private readonly home = userValue<Home | null>(null);
  readonly homeObservable = this.home.observable;
  readonly allIotDevicesObservable = this.home.observable.pipe(map(home => home?.devices ?? null));
  readonly iotProductsObservable = this.home.observable.pipe(map(home => home?.products ?? null));
  private readonly keepsNone = userValue(false);
  /**
   * Whether it is known which devices there are. That can be so although both lists above are null: for a user without a
   * home. A host that is still loading the home has no devices either, but it has the home's id.
   */
  readonly isToldObservable: Observable<boolean>;
  readonly mergeAndSortDevices = mergeAndSortDevices;

  constructor(
    private readonly featureCacheService: FeatureCacheService,
    private readonly homeService: HomeService,
    private readonly deviceApi: IotDeviceApi,
    private readonly homeApi: HomeApi,
    { readsAtStart = true } = {},
  ) {
    this.isToldObservable = combineLatest([
      this.home.observable,
      this.keepsNone.observable,
      homeService.hasHomeObservable,
    ]).pipe(map(([home, keepsNone, hasHome]) => home !== null || (keepsNone && !hasHome)));
    if (readsAtStart) this.loadCache();
  }

  getHomeID(): HomeID {
    return this.homeService.getHomeID();
  }

  loadMissing(): void {
    if (this.home.isMissing) this.loadCache();
  }

  /** Loads the devices that the host has cached. */
  async loadCache(): Promise<void> {
    this.findHomeID();
    await this.getHomeDevicesCacheFirst();
  }

  async getHomeDevicesCacheFirst(): Promise<void> {
    await this.home.load(() => this.readCache());
  }

  /** Loads the devices from the cloud. When that fails, the present ones stay. */
  async getHomeDevicesFromServer(): Promise<void> {
    try {
      await this.home.load(async () => {
        const { qxHomeId } = this.getHomeID();
        if (qxHomeId === 0) return undefined;
        return merged(homeIn(await transformIotResponsePromise(this.deviceApi.getHomeDevices(qxHomeId))));
      });
    } catch (error) {
      QXLog.warn('getHomeDevicesFromServer', error);
    }
  }

  /** The devices and IoT products that the host has cached, for a single use: the observables don't change. */
  async fetchIotDeviceAndProduct(): Promise<[IotDevice[], IotProduct[]]> {
    this.findHomeID();
    return this.homeDevicesCacheFirst();
  }

  /** Like `fetchIotDeviceAndProduct`, but doesn't ask the host for the home's id. */
  async homeDevicesCacheFirst(): Promise<[IotDevice[], IotProduct[]]> {
    const home = await loadForUser(() => this.readCache());
    return [home?.devices ?? [], home?.products ?? []];
  }

  /** The user's own devices that the host has cached. Empty while the home's id is unknown. */
  async getDevicesAsync(): Promise<IotDevice[]> {
    if (this.getHomeID().qxHomeId === 0 || !(await this.homeService.refresh())) return [];
    const kept = await loadForUser(() => this.featureCacheService.loadHomeDevices());
    return homeIn(kept)?.devices ?? [];
  }

  refreshOrders(): void {
    attempt('refreshOrders', transformResponsePromise(this.homeApi.getDevicesOrder(this.getHomeID().homeId)));
  }

  /** Nobody waits for the id: the host may have the devices and still not tell it. */
  private findHomeID(): void {
    if (this.getHomeID().qxHomeId !== 0) return;
    QXLog.debug('DeviceService', 'refreshWhenNoCache homeId is 0');
    this.homeService.refresh();
  }

  private async readCache(): Promise<Home | undefined> {
    const isSameUser = markSession();
    const kept = await this.featureCacheService.loadHomeDevices();
    if (isSameUser()) this.keepsNone.set(kept === null);
    return merged(homeIn(kept));
  }
}

const merged = (home: HomeDevices | null): Home | undefined =>
  home
    ? { devices: mergeAndSortDevices(home.devices, home.receivedDevices), products: home.products ?? [] }
    : undefined;
