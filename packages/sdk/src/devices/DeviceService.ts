import type { IotDeviceApi } from '../cloud/iot/IotDeviceApi';
import { transformIotResponsePromise, transformResponsePromise } from '../cloud/serviceReplies';
import type { HomeApi } from '../cloud/user/HomeApi';
import type { HomeService } from '../homes/HomeService';
import { QXHostLog } from '../log/QXHostLog';
import type { FeatureCacheService, HomeID } from '../session/FeatureCacheService';
import { noticeUser, userValue } from '../session/userValue';
import type { HomeDevices, IotDevice, IotProduct } from './HomeDevices';
import { mergeAndSortDevices } from './mergeAndSortDevices';

/** The devices of the user's home and the IoT products that describe them: null until first loaded. */
export class DeviceService {
  private readonly devices = userValue<IotDevice[] | null>(null);
  private readonly products = userValue<IotProduct[] | null>(null);
  readonly allIotDevicesObservable = this.devices.observable;
  readonly iotProductsObservable = this.products.observable;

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

  /** Reads again what the host keeps. */
  async loadCache(): Promise<void> {
    if (await this.findHome()) await this.getHomeDevicesCacheFirst();
  }

  async getHomeDevicesCacheFirst(): Promise<void> {
    const publish = this.begin();
    const kept = await this.featureCacheService.loadHomeDevices();
    if (kept) publish(kept);
  }

  /** When the server can't be asked, the devices stay as they are. */
  async getHomeDevicesFromServer(): Promise<void> {
    await noticeUser();
    const { qxHomeId } = this.getHomeID();
    if (qxHomeId === 0) return;
    const publish = this.begin();
    try {
      publish(await transformIotResponsePromise<HomeDevices>(this.deviceApi.getHomeDevices(qxHomeId)));
    } catch (error) {
      QXHostLog.warn('getHomeDevicesFromServer', error);
    }
  }

  async fetchIotDeviceAndProduct(): Promise<[IotDevice[], IotProduct[]]> {
    await this.findHome();
    return this.homeDevicesCacheFirst();
  }

  /** The devices and IoT products that the host keeps, for one use: nothing is published. */
  async homeDevicesCacheFirst(): Promise<[IotDevice[], IotProduct[]]> {
    const kept = await this.featureCacheService.loadHomeDevices();
    return [mergeAndSortDevices(kept?.devices, kept?.receivedDevices), kept?.products ?? []];
  }

  /** The user's own devices that the host keeps. None until a home is held. */
  async getDevicesAsync(): Promise<IotDevice[]> {
    if (this.getHomeID().qxHomeId === 0 || !(await this.homeService.refresh())) return [];
    return (await this.featureCacheService.loadHomeDevices())?.devices ?? [];
  }

  refreshOrders(): Promise<unknown> {
    return transformResponsePromise(this.homeApi.getDevicesOrder(this.getHomeID().homeId));
  }

  private async findHome(): Promise<boolean> {
    await noticeUser();
    if (this.getHomeID().qxHomeId !== 0) return true;
    QXHostLog.debug('DeviceService', 'refreshWhenNoCache homeId is 0');
    return this.homeService.refresh();
  }

  private begin(): (home: HomeDevices) => void {
    const publishDevices = this.devices.begin();
    const publishProducts = this.products.begin();
    return ({ devices, receivedDevices, products }) => {
      publishDevices(mergeAndSortDevices(devices, receivedDevices));
      publishProducts(products ?? []);
    };
  }
}
