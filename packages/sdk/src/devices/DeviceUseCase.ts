import { combineLatest, map, type Observable } from 'rxjs';
import type { ProductService } from '../products/ProductService';
import { userValue } from '../session/userValue';
import { whenQuiet } from '../state/whenQuiet';
import type { DeviceService } from './DeviceService';
import { followHome } from './followHome';
import { type DeviceLists, type DeviceSources, joinDevices } from './joinDevices';
import type { QXDeviceModel } from './QXDeviceModel';

/** The home's devices, joined with the names and pictures of their products. */
export class DeviceUseCase {
  private readonly allDeviceList = userValue<QXDeviceModel[] | null>(null);
  private readonly whitelistDeviceList = userValue<QXDeviceModel[] | null>(null);
  /**
   * The latest lists of any `getDeviceListObservable`; null until devices and products are loaded. With
   * `followsAtStart`, they follow whatever the services load.
   */
  readonly allDeviceListObservable = this.allDeviceList.observable;
  readonly whitelistDeviceListObservable = this.whitelistDeviceList.observable;

  constructor(
    private readonly productService: ProductService,
    private readonly deviceService: DeviceService,
    { followsAtStart = false } = {},
  ) {
    if (!followsAtStart) return;
    const { productListObservable } = productService;
    const { allIotDevicesObservable, iotProductsObservable } = deviceService;
    combineLatest([productListObservable, allIotDevicesObservable, iotProductsObservable])
      .pipe(whenQuiet())
      .subscribe(sources => this.processDeviceData(...sources));
  }

  getDeviceListObservable(): Observable<DeviceLists> {
    return followHome(this.productService, this.deviceService).pipe(
      whenQuiet(),
      map(({ products, devices, iotProducts }) => this.processDeviceData(products, devices, iotProducts)),
    );
  }

  /** Joins these lists, and makes them the latest ones. */
  processDeviceData(...sources: DeviceSources): DeviceLists {
    const lists = joinDevices(...sources);
    const isLoaded = sources.every(list => list !== null);
    this.allDeviceList.set(isLoaded ? lists.allDevices : null);
    this.whitelistDeviceList.set(isLoaded ? lists.whitelistDevices : null);
    return lists;
  }

  /** Loads again what the host has cached. All observables of this class update. */
  refresh(): void {
    this.productService.loadCache();
    this.deviceService.loadCache();
  }
}
