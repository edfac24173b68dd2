import {
  combineLatest,
  ignoreElements,
  type Observable,
  of,
  startWith,
  switchMap,
  take,
  tap,
  timer,
} from 'rxjs';
import { online } from '../limits/limits';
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
    devices: deviceService.allIotDevicesObservable.pipe(
      switchMap(devices => (devices ? of(devices) : lookForDevices(deviceService))),
    ),
    iotProducts: deviceService.iotProductsObservable,
  });

const againMs = 2_000;

/** A phone app that has yet to load the home doesn't say when it has: it is asked for as long as pages wait. */
const lookForDevices = (deviceService: DeviceService): Observable<null> =>
  timer(0, againMs).pipe(
    take(online.within / againMs),
    tap(() => deviceService.loadMissing()),
    ignoreElements(),
    startWith(null),
  );
