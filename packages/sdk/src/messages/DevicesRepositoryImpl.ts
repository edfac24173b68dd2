import { signIn } from '../composition/editions/signIn';
import { getDeviceService } from '../composition/getDeviceService';
import { getProductService } from '../composition/getProductService';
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
    return (await this.findDevices()) ?? [];
  }

  /** Undefined when the host can't tell. Without the catalogue, devices still have their names. */
  async findDevices(): Promise<QXDeviceModel[] | undefined> {
    const [products, home] = await Promise.all([
      this.productService.fetchProducts(),
      this.deviceService.fetchHome(),
    ]);
    return home && this.processDeviceData(products ?? [], home.devices, home.products);
  }

  processDeviceData(...sources: DeviceSources): QXDeviceModel[] {
    return joinDevices(...sources, PicturedDeviceModel).allDevices;
  }
}
