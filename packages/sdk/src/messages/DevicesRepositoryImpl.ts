import { signIn } from '../composition/editions/signIn';
import { getDeviceService } from '../composition/getDeviceService';
import { getProductService } from '../composition/getProductService';
import type { IotDevice, IotProduct } from '../devices/HomeDevices';
import { joinDevices } from '../devices/joinDevices';
import { PicturedDeviceModel } from '../devices/PicturedDeviceModel';
import type { QXDeviceModel } from '../devices/QXDeviceModel';
import type { QXProductModel } from '../products/QXProductModel';

/** The devices that the host keeps. No cloud is asked. Callers outside build it too, and have nothing to give. */
export class DevicesRepositoryImpl {
  private readonly productService = getProductService(signIn);
  private readonly deviceService = getDeviceService(signIn);

  async getDevices(): Promise<QXDeviceModel[]> {
    return (await this.findDevices()) ?? [];
  }

  /** Nothing when the host can't tell. Without the catalogue, a device still has its name. */
  async findDevices(): Promise<QXDeviceModel[] | undefined> {
    const [products, home] = await Promise.all([
      this.productService.fetchProducts(),
      this.deviceService.fetchHome(),
    ]);
    return home && this.processDeviceData(products ?? [], home.devices, home.products);
  }

  processDeviceData(
    products: QXProductModel[] | null,
    devices: IotDevice[] | null,
    iotProducts: IotProduct[] | null,
  ): QXDeviceModel[] {
    return joinDevices(products, devices, iotProducts, PicturedDeviceModel).allDevices;
  }
}
