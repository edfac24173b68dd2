import { combineLatest, map, type Observable } from 'rxjs';
import type { IotDeviceApi } from '../cloud/iot/IotDeviceApi';
import { transformIotResponsePromise, transformResponsePromise } from '../cloud/serviceReplies';
import type { HomeApi } from '../cloud/user/HomeApi';
import type { HomeService } from '../homes/HomeService';
import { attempt } from '../log/attempt';
import { QXLog } from '../log/QXLog';
import type { FeatureCacheService, HomeID } from '../session/FeatureCacheService';
import { loadForUser } from '../session/loadForUser';
import { userValue } from '../session/userValue';
import type { HomeDevices, IotDevice, IotProduct } from './HomeDevices';
import { homeIn } from './homeIn';
import { mergeAndSortDevices } from './mergeAndSortDevices';

interface Home {
  devices: IotDevice[];
  products: IotProduct[];
}

const noDevices: Home = { devices: [], products: [] };

/** The devices of the user's home and their IoT products. Both are null until they are first loaded. */
export class DeviceService {
  private readonly home = userValue<Home | null>(null);
  readonly allIotDevicesObservable = this.home.observable.pipe(map(home => home?.devices ?? null));
  readonly iotProductsObservable = this.home.observable.pipe(map(home => home?.products ?? null));
  /** Whether the host has told which devices there are. For a user without a home, both lists above stay null. */
  readonly isToldObservable: Observable<boolean>;
  readonly mergeAndSortDevices = mergeAndSortDevices;

  constructor(
    private readonly featureCacheService: FeatureCacheService,
    private readonly homeService: HomeService,
    private readonly deviceApi: IotDeviceApi,
    private readonly homeApi: HomeApi,
    { readsAtStart = true } = {},
  ) {
    this.isToldObservable = combineLatest([this.home.observable, homeService.isWithoutHomeObservable]).pipe(
      map(([home, isWithoutHome]) => home !== null || isWithoutHome),
    );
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
    await this.home.load(async () => ((await this.findHome()) ? this.readCache() : undefined));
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
    return listsOf(await this.fetchHome());
  }

  /** The same as a record; undefined when the host can't provide it. */
  fetchHome(): Promise<Home | undefined> {
    return loadForUser(async () => {
      await this.findHome();
      return (await this.readCache()) ?? (this.homeService.isWithoutHome ? noDevices : undefined);
    });
  }

  /** Like `fetchIotDeviceAndProduct`, but doesn't ask the host for the home's id first. */
  async homeDevicesCacheFirst(): Promise<[IotDevice[], IotProduct[]]> {
    return listsOf(await loadForUser(() => this.readCache()));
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

  private async findHome(): Promise<boolean> {
    if (this.getHomeID().qxHomeId !== 0) return true;
    QXLog.debug('DeviceService', 'refreshWhenNoCache homeId is 0');
    return this.homeService.refresh();
  }

  private async readCache(): Promise<Home | undefined> {
    return merged(homeIn(await this.featureCacheService.loadHomeDevices()));
  }
}

const merged = (home: HomeDevices | null): Home | undefined =>
  home
    ? { devices: mergeAndSortDevices(home.devices, home.receivedDevices), products: home.products ?? [] }
    : undefined;

const listsOf = (home?: Home): [IotDevice[], IotProduct[]] => [home?.devices ?? [], home?.products ?? []];
