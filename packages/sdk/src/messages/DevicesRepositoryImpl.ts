import { defer, filter, map, type Observable, switchMap, takeWhile } from 'rxjs';
import { general } from '../composition/editions/general';
import { getDeviceService } from '../composition/getDeviceService';
import { getProductService } from '../composition/getProductService';
import { isTold } from '../devices/DeviceService';
import { type DeviceSources, joinDevices } from '../devices/joinDevices';
import { PicturedDeviceModel } from '../devices/PicturedDeviceModel';
import type { QXDeviceModel } from '../devices/QXDeviceModel';

/**
 * The devices that the host has cached; the cloud isn't asked. Callers outside build this class themselves and have no
 * services to pass, so the constructor takes none.
 */
export class DevicesRepositoryImpl {
  private readonly productService = getProductService(general);
  private readonly deviceService = getDeviceService(general);

  async getDevices(): Promise<QXDeviceModel[]> {
    // Without the catalogue, devices still have their names.
    const [products, [devices, iotProducts]] = await Promise.all([
      this.productService.fetchProducts(),
      this.deviceService.fetchIotDeviceAndProduct(),
    ]);
    return this.processDeviceData(products ?? [], devices, iotProducts);
  }

  /**
   * Asks the host again, and emits the devices without the catalogue once it tells them. Until then, emits null when it
   * can't tell.
   */
  followDevices(): Observable<QXDeviceModel[] | null> {
    return defer(() => this.deviceService.loadCache()).pipe(
      switchMap(() => this.deviceService.homeObservable),
      filter(home => home !== 'loading'),
      takeWhile(home => !isTold(home), true),
      map(home => (isTold(home) ? this.processDeviceData([], home.devices, home.products) : null)),
    );
  }

  processDeviceData(...sources: DeviceSources): QXDeviceModel[] {
    return joinDevices(...sources, PicturedDeviceModel).allDevices;
  }
}
