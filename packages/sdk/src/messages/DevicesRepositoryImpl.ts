import type { DeviceService } from '../devices/DeviceService';
import type { IotDevice, IotProduct } from '../devices/HomeDevices';
import { joinDevices } from '../devices/joinDevices';
import type { QXDeviceModel } from '../devices/QXDeviceModel';
import type { ProductService } from '../products/ProductService';
import type { QXProductModel } from '../products/QXProductModel';

/** The devices that the host keeps. No cloud is asked. */
export class DevicesRepositoryImpl {
  constructor(
    private readonly productService: ProductService,
    private readonly deviceService: DeviceService,
  ) {}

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
    return joinDevices(products, devices, iotProducts).allDevices;
  }
}
