import { getDeviceRepository } from '@norvane/sdk/src/composition/getDeviceRepository';
import type { QXDeviceModel } from '@norvane/sdk/src/devices/QXDeviceModel';
import { ProductCategory } from '@norvane/sdk/src/products/ProductCategory';
import { type ProductsType, translateProductsType } from '../../shell/products/ProductsType';

const laundry = [ProductCategory.WashingMachine, ProductCategory.ClothesDryer];

/** The user's devices of that kind, or all. Washers and dryers count as one kind. */
export async function devicesFor(type?: ProductsType): Promise<QXDeviceModel[]> {
  const category = translateProductsType(type);
  const devices = await getDeviceRepository().getAllDevices();
  if (!category) return devices;
  const codes = (laundry.includes(category) ? laundry : [category]).map(one => one.getCode());
  return devices.filter(device => codes.includes(device.getCategory().code));
}
