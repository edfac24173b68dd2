import { combineLatest, defer, map, type Observable, tap } from 'rxjs';
import type { ProductService } from '../products/ProductService';
import type { QXProductModel } from '../products/QXProductModel';
import { type DeviceService, type Home, isTold } from './DeviceService';
import type { IotDevice, IotProduct } from './HomeDevices';

/** What lists of devices are made of. Each is null until it is known. */
export interface HomeLists {
  products: QXProductModel[] | null;
  /** Empty for a user without a home. */
  devices: IotDevice[] | null;
  iotProducts: IotProduct[] | null;
}

/** Follows the home and the catalogue, and loads what is missing: a user without a home may have got one since. */
export const followHome = (
  productService: ProductService,
  deviceService: DeviceService,
): Observable<HomeLists & { home: Home }> =>
  defer(() => {
    deviceService.loadMissing();
    return combineLatest([
      productService.productListObservable.pipe(tap(() => productService.loadMissing())),
      deviceService.homeObservable,
    ]);
  }).pipe(
    map(([products, home]) => ({
      home,
      products,
      devices: isTold(home) ? home.devices : null,
      iotProducts: isTold(home) ? home.products : null,
    })),
  );
