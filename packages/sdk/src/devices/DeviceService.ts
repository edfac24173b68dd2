import { map } from 'rxjs';
import type { IotDeviceApi } from '../cloud/iot/IotDeviceApi';
import { transformIotResponsePromise, transformResponsePromise } from '../cloud/serviceReplies';
import type { HomeApi } from '../cloud/user/HomeApi';
import type { HomeService } from '../homes/HomeService';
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

/** The devices of the user's home and the IoT products that describe them: null until first loaded. */
export class DeviceService {
  private readonly home = userValue<Home | null>(null);
  readonly allIotDevicesObservable = this.home.observable.pipe(map(home => home?.devices ?? null));
  readonly iotProductsObservable = this.home.observable.pipe(map(home => home?.products ?? null));

  constructor(
    private readonly featureCacheService: FeatureCacheService,
    private readonly homeService: HomeService,
    private readonly deviceApi: IotDeviceApi,
    private readonly homeApi: HomeApi,
    { readsAtStart = true } = {},
  ) {
    if (readsAtStart) this.loadCache();
  }

  getHomeID(): HomeID {
    return this.homeService.getHomeID();
  }

  loadMissing(): void {
    if (this.home.isMissing) this.loadCache();
  }

  /** Reads again what the host keeps. */
  async loadCache(): Promise<void> {
    await this.home.load(async () => ((await this.findHome()) ? this.readCache() : undefined));
  }

  async getHomeDevicesCacheFirst(): Promise<void> {
    await this.home.load(() => this.readCache());
  }

  /** When the server can't be asked, the devices stay as they are. */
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

  /** The devices and IoT products that the host keeps, for one use: nothing is published. */
  async fetchIotDeviceAndProduct(): Promise<[IotDevice[], IotProduct[]]> {
    return listsOf(await this.fetchHome());
  }

  /** Both of them; nothing when the host can't tell. */
  fetchHome(): Promise<Home | undefined> {
    return loadForUser(async () => {
      await this.findHome();
      return this.readCache();
    });
  }

  /** The same without a look for the home. */
  async homeDevicesCacheFirst(): Promise<[IotDevice[], IotProduct[]]> {
    return listsOf(await loadForUser(() => this.readCache()));
  }

  /** The user's own devices that the host keeps. None until a home is held. */
  async getDevicesAsync(): Promise<IotDevice[]> {
    if (this.getHomeID().qxHomeId === 0 || !(await this.homeService.refresh())) return [];
    const kept = await loadForUser(() => this.featureCacheService.loadHomeDevices());
    return homeIn(kept)?.devices ?? [];
  }

  refreshOrders(): Promise<unknown> {
    return transformResponsePromise(this.homeApi.getDevicesOrder(this.getHomeID().homeId));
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
