import type { IotDevice, IotProduct } from '../devices/HomeDevices';
import { QXDeviceModel } from '../devices/QXDeviceModel';
import { ProductTypeEnum } from '../products/ProductTypeEnum';
import type { QXProductModel } from '../products/QXProductModel';
import type {
  FirmwareUpdateResponse,
  OtaStatusInfo,
  OtaVersionInfo,
  UpgradeStatusResponse,
} from './otaRecords';

/** A device with its present firmware, the newest one offered, and the progress of an update. */
export class QXOtaFirmwareModel extends QXDeviceModel {
  constructor(
    iotDevice: IotDevice,
    iotProduct: IotProduct,
    productModel: QXProductModel,
    private readonly otaVersionInfo: OtaVersionInfo,
    private readonly otaMqttProgressInfo: OtaStatusInfo,
  ) {
    super(iotDevice, iotProduct, productModel);
  }

  getOtaVersionInfo(): OtaVersionInfo {
    return this.otaVersionInfo;
  }

  getFirmwareUpdateResponse(): FirmwareUpdateResponse {
    return this.otaVersionInfo.firmwareUpdateResponse;
  }

  getUpgradeStatusResponse(): UpgradeStatusResponse {
    return this.otaMqttProgressInfo.upgradeStatusResponse;
  }

  getCurrentVersion(): string {
    return this.getFirmwareUpdateResponse().currentVersion || (this.getFv() ?? '');
  }

  getLastVersion(): string {
    return this.getFirmwareUpdateResponse().version;
  }

  getUpdatable(): boolean {
    return this.getFirmwareUpdateResponse().updatable;
  }

  getUpdatableDesc(): string {
    return this.getFirmwareUpdateResponse().desc;
  }

  getUpdateStatus(): string {
    return this.getUpgradeStatusResponse().status;
  }

  /** In percent. */
  getUpdateProgress(): number {
    return Number.parseInt(this.getUpgradeStatusResponse().progress, 10) || 0;
  }

  /** Whether the device can install updates by itself while nobody uses it. */
  isSupportSilentOta(): boolean {
    if (this.isOdmDevice()) {
      return Boolean(this.getProduct().productTags?.some(({ name }) => name === 'SilentOta'));
    }
    // The bit for this feature is in the last digit but one.
    const digit = Number.parseInt(this.iotDevice.newFeatureSet?.at(-2) ?? '', 16);
    return (digit & 4) !== 0;
  }

  isOdmDevice(): boolean {
    return Boolean(this.iotDevice.pv?.startsWith('B'));
  }

  getProductType(): ProductTypeEnum {
    const isOf = ([part]: [string, ProductTypeEnum]) => this.iotProduct.model.includes(part);
    return productTypes.find(isOf)?.[1] ?? ProductTypeEnum.VACUUM;
  }

  isProductType(type: ProductTypeEnum): boolean {
    return this.getProductType() === type;
  }

  protected override getColor(): string | null {
    return this.getColorFromSetting() ?? super.getColor();
  }
}

/** Product types by a part of the IoT product's model. The first match counts. */
const productTypes: [string, ProductTypeEnum][] = [
  ['norvane.wm.', ProductTypeEnum.WM],
  ['norvane.cd.', ProductTypeEnum.WM],
  ['norvane.wetdryvac.', ProductTypeEnum.WETDRYVAC],
  ['norvane.wdv.', ProductTypeEnum.WETDRYVAC],
  ['norvane.mower', ProductTypeEnum.MOWER],
];
