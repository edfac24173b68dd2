import {
  combineLatest,
  defer,
  filter,
  ignoreElements,
  map,
  merge,
  type Observable,
  of,
  switchMap,
  take,
  tap,
  timer,
} from 'rxjs';
import { online } from '../limits/limits';
import type { ProductService } from '../products/ProductService';
import type { QXProductModel } from '../products/QXProductModel';
import type { DeviceService, Home } from './DeviceService';
import type { IotDevice, IotProduct } from './HomeDevices';

/** Each list is null until the phone app has provided it. */
export interface KnownHome {
  products: QXProductModel[] | null;
  /** Empty for a user without a home. */
  devices: IotDevice[] | null;
  iotProducts: IotProduct[] | null;
}

/**
 * Follows the home's devices and the catalogue. Lists that are missing are loaded: on subscribing, and again after a
 * user's devices were dropped at the end of their session.
 */
export const followHome = (
  productService: ProductService,
  deviceService: DeviceService,
): Observable<KnownHome> =>
  combineLatest([
    productService.productListObservable.pipe(tap(() => productService.loadMissing())),
    followDevices(deviceService),
  ]).pipe(
    map(([products, home]) => ({
      products,
      devices: home?.devices ?? null,
      iotProducts: home?.products ?? null,
    })),
  );

/** The same without the catalogue. Null until the phone app has provided the devices. */
const followDevices = (deviceService: DeviceService): Observable<Home | null> =>
  deviceService.homeObservable.pipe(switchMap(home => (home ? of(home) : lookForDevices(deviceService))));

/** Reads the devices anew, and follows them from then on. Emits nothing while the phone app is still loading them. */
export const readDevices = (deviceService: DeviceService): Observable<Home> =>
  defer(() => deviceService.loadCache()).pipe(
    switchMap(() => followDevices(deviceService)),
    filter(home => home !== null),
  );

const againMs = 2_000;

/**
 * The phone app may still be loading the home and doesn't tell when it is done. So it is asked every two seconds, until
 * the usual time limit for requests.
 */
const lookForDevices = (deviceService: DeviceService): Observable<Home | null> =>
  merge(
    deviceService.isToldObservable.pipe(map(isTold => (isTold ? { devices: [], products: [] } : null))),
    timer(0, againMs).pipe(
      take(online.within / againMs),
      tap(() => deviceService.loadMissing()),
      ignoreElements(),
    ),
  );
