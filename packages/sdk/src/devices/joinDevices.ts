import { QXLog } from '../log/QXLog';
import { type QXProductModel, unknownProduct } from '../products/QXProductModel';
import type { IotDevice, IotProduct } from './HomeDevices';
import { QXDeviceModel } from './QXDeviceModel';

export interface DeviceLists {
  allDevices: QXDeviceModel[];
  /** The devices whose product is in the catalogue. */
  whitelistDevices: QXDeviceModel[];
}

/** What a device list is made of. Each is null until it is loaded. */
export type DeviceSources = [
  products: QXProductModel[] | null,
  devices: IotDevice[] | null,
  iotProducts: IotProduct[] | null,
];

/** The catalogue's products by model, and the IoT products by id. Of several with the same key, the last one counts. */
export const indexProducts = (products: QXProductModel[], iotProducts: IotProduct[]) => ({
  catalogue: new Map(products.map(product => [product.getProduct().model, product])),
  iot: new Map(iotProducts.map(product => [product.id, product])),
});

/** The ids of devices that were left out. Lists are joined again and again, but the log gets each device once. */
const leftOut = new Set<string>();

function logLeftOut({ duid, productId }: IotDevice): void {
  if (!leftOut.has(duid)) QXLog.warn('joinDevices', 'no product', productId, 'for device', duid);
  leftOut.add(duid);
}

/**
 * Joins each device with its product and keeps their order. Devices without an IoT product are left out. Both lists are
 * empty until all three sources are loaded.
 */
export function joinDevices(
  products: QXProductModel[] | null,
  devices: IotDevice[] | null,
  iotProducts: IotProduct[] | null,
  DeviceModel = QXDeviceModel,
): DeviceLists {
  if (!products || !devices || !iotProducts) return { allDevices: [], whitelistDevices: [] };
  const { catalogue, iot } = indexProducts(products, iotProducts);
  const allDevices = devices.flatMap(device => {
    const iotProduct = iot.get(device.productId);
    if (!iotProduct) {
      logLeftOut(device);
      return [];
    }
    return [new DeviceModel(device, iotProduct, catalogue.get(iotProduct.model) ?? unknownProduct)];
  });
  return { allDevices, whitelistDevices: allDevices.filter(device => !device.isNotProductWhitelisted()) };
}
