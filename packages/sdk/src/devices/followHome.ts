import { combineLatest, type Observable, tap } from 'rxjs';
import type { ProductService } from '../products/ProductService';
import type { QXProductModel } from '../products/QXProductModel';
import type { DeviceService } from './DeviceService';
import type { IotDevice, IotProduct } from './HomeDevices';

/** Each is null until the phone app has told. */
export interface KnownHome {
  products: QXProductModel[] | null;
  devices: IotDevice[] | null;
  iotProducts: IotProduct[] | null;
}

/**
 * The home and the catalogue. What isn't known is asked for again: when somebody begins to follow, and when the devices
 * have gone with their user.
 */
export const followHome = (
  productService: ProductService,
  deviceService: DeviceService,
): Observable<KnownHome> =>
  combineLatest({
    products: productService.productListObservable.pipe(tap(() => productService.loadMissing())),
    devices: deviceService.allIotDevicesObservable.pipe(tap(() => deviceService.loadMissing())),
    iotProducts: deviceService.iotProductsObservable,
  });
