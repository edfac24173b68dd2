import { map, type Observable, takeWhile } from 'rxjs';
import { signIn } from '../composition/editions/signIn';
import { getDeviceService } from '../composition/getDeviceService';
import { getProductService } from '../composition/getProductService';
import { readDevices } from '../devices/followHome';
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
   * The same without the catalogue, for a host that may still be loading the home: emits the devices once it has them,
   * and none for a user without a home. Completes with the first devices.
   */
  followDevices(): Observable<QXDeviceModel[]> {
    return readDevices(this.deviceService).pipe(
      map(home => this.processDeviceData([], home.devices, home.products)),
      takeWhile(devices => devices.length === 0, true),
    );
  }

  processDeviceData(...sources: DeviceSources): QXDeviceModel[] {
    return joinDevices(...sources, PicturedDeviceModel).allDevices;
  }
}
