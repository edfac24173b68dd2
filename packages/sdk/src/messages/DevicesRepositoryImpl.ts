import { combineLatest, defer, distinctUntilChanged, map, type Observable, startWith, takeWhile } from 'rxjs';
import { signIn } from '../composition/editions/signIn';
import { getDeviceService } from '../composition/getDeviceService';
import { getProductService } from '../composition/getProductService';
import { type Home, isKnown, isTold } from '../devices/DeviceService';
import { type DeviceSources, joinDevices } from '../devices/joinDevices';
import { PicturedDeviceModel } from '../devices/PicturedDeviceModel';
import type { QXDeviceModel } from '../devices/QXDeviceModel';

/**
 * The devices that the host has cached; the cloud isn't asked. Callers outside build this class themselves and have no
 * services to pass, so the constructor takes none.
 */
export class DevicesRepositoryImpl {
  private readonly productService = getProductService(signIn);
  private readonly deviceService = getDeviceService(signIn);

  async getDevices(): Promise<QXDeviceModel[]> {
    // Without the catalogue, devices still have their names.
    const [products, [devices, iotProducts]] = await Promise.all([
      this.productService.fetchProducts(),
      this.deviceService.fetchIotDeviceAndProduct(),
    ]);
    return this.processDeviceData(products ?? [], devices, iotProducts);
  }

  /**
   * Asks the host again and follows what it tells, without the catalogue. Emits undefined while the host is loading the
   * home, and null when it can't tell. Completes once it has told.
   */
  followDevices(): Observable<QXDeviceModel[] | null | undefined> {
    const asked = defer(() => this.deviceService.loadCache()).pipe(
      map(() => true),
      startWith(false),
    );
    return combineLatest([asked, this.deviceService.homeObservable]).pipe(
      takeWhile(([isOver, home]) => !isOver || !isTold(home), true),
      map(([, home]) => home),
      distinctUntilChanged(),
      map(home => this.devicesIn(home)),
    );
  }

  private devicesIn(home: Home): QXDeviceModel[] | null | undefined {
    if (isKnown(home)) return this.processDeviceData([], home.devices, home.products);
    return { none: [], unknown: null, loading: undefined }[home];
  }

  processDeviceData(...sources: DeviceSources): QXDeviceModel[] {
    return joinDevices(...sources, PicturedDeviceModel).allDevices;
  }
}
