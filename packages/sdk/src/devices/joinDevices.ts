import { type QXProductModel, unknownProduct } from '../products/QXProductModel';
import type { IotDevice, IotProduct } from './HomeDevices';
import { QXDeviceModel } from './QXDeviceModel';

export interface DeviceLists {
  allDevices: QXDeviceModel[];
  /** Those whose product the catalogue knows. */
  whitelistDevices: QXDeviceModel[];
}

/** The products by model, and the IoT products by id. A later entry replaces an earlier one. */
export const indexProducts = (products: QXProductModel[], iotProducts: IotProduct[]) => ({
  catalogue: new Map(products.map(product => [product.getProduct().model, product])),
  iot: new Map(iotProducts.map(product => [product.id, product])),
});

/** Devices in their own order. One without an IoT product is left out; nothing is shown until all is loaded. */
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
    if (!iotProduct) return [];
    return [new DeviceModel(device, iotProduct, catalogue.get(iotProduct.model) ?? unknownProduct)];
  });
  return { allDevices, whitelistDevices: allDevices.filter(device => !device.isNotProductWhitelisted()) };
}
