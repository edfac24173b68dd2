import type { QXDeviceModel } from '@norvane/sdk/src/devices/QXDeviceModel';
import { ProductCategory } from '@norvane/sdk/src/products/ProductCategory';
import { type ProductsType, translateProductsType } from '../products/ProductsType';

const laundry = [ProductCategory.WashingMachine, ProductCategory.ClothesDryer];

/**
 * The devices of that kind, or all. Washers and dryers count as one kind. Without the catalogue, the model tells the kind,
 * but not that of robot vacuums.
 */
export function devicesOfType(devices: QXDeviceModel[], type?: ProductsType): QXDeviceModel[] {
  const category = translateProductsType(type);
  if (!category) return devices;
  const codes = (laundry.includes(category) ? laundry : [category]).map(one => one.getCode());
  return devices.filter(device => {
    const kind = device.getCategory().code || device.getIotProduct().model;
    return codes.some(code => `${kind}.`.startsWith(`${code}.`));
  });
}
