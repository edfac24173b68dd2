import type { IotDevice, IotProduct } from '../devices/HomeDevices';
import { indexProducts } from '../devices/joinDevices';
import { QXLog } from '../log/QXLog';
import type { QXProductModel } from '../products/QXProductModel';
import {
  isOf,
  noFirmwareUpdate,
  noUpgradeStatus,
  type OtaStatusInfo,
  type OtaVersionInfo,
} from './otaRecords';
import { QXOtaFirmwareModel } from './QXOtaFirmwareModel';

interface Home {
  products: QXProductModel[];
  devices: IotDevice[];
  iotProducts: IotProduct[];
}

/**
 * Joins the devices with their firmware and keeps their order. Devices whose product isn't in the catalogue are left
 * out.
 */
export function firmwareList(
  { products, devices, iotProducts }: Home,
  versions: OtaVersionInfo[],
  statuses: OtaStatusInfo[],
): QXOtaFirmwareModel[] {
  const { catalogue, iot } = indexProducts(products, iotProducts);
  return devices.flatMap(device => {
    const { duid } = device;
    const iotProduct = iot.get(device.productId);
    const product = iotProduct && catalogue.get(iotProduct.model);
    if (!product) {
      QXLog.warn('Missing product information for device:', duid);
      return [];
    }
    const firmwareUpdateResponse = {
      ...noFirmwareUpdate,
      ...versions.find(isOf(duid))?.firmwareUpdateResponse,
    };
    const upgradeStatusResponse = { ...noUpgradeStatus, ...statuses.find(isOf(duid))?.upgradeStatusResponse };
    const version = { duid, firmwareUpdateResponse };
    const status = { duid, upgradeStatusResponse };
    return [new QXOtaFirmwareModel(device, iotProduct, product, version, status)];
  });
}
