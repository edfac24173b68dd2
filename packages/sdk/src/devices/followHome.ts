import { combineLatest, defer, type Observable } from 'rxjs';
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

/** The home and the catalogue. What couldn't be had so far is asked for again whenever somebody begins to follow. */
export const followHome = (
  productService: ProductService,
  deviceService: DeviceService,
): Observable<KnownHome> =>
  defer(() => {
    if (!productService.isLoaded) productService.loadCache();
    if (!deviceService.isLoaded) deviceService.loadCache();
    return combineLatest({
      products: productService.productListObservable,
      devices: deviceService.allIotDevicesObservable,
      iotProducts: deviceService.iotProductsObservable,
    });
  });
