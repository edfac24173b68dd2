import type { CategoryRecord, ProductRecord } from '../products/ProductResponse';
import type { QXProductModel } from '../products/QXProductModel';
import type { IotDevice, IotProduct } from './HomeDevices';
import { deviceCardPicture, devicePicture, getColorFromSN } from './pictures';

/** A device of the home with what the cloud knows about its kind. */
export class QXDeviceModel {
  constructor(
    readonly iotDevice: IotDevice,
    readonly iotProduct: IotProduct,
    readonly productModel: QXProductModel,
  ) {}

  getIotDevice(): IotDevice {
    return this.iotDevice;
  }

  getIotProduct(): IotProduct {
    return this.iotProduct;
  }

  getProductModel(): QXProductModel {
    return this.productModel;
  }

  getProduct(): ProductRecord {
    return this.productModel.getProduct();
  }

  getCategory(): CategoryRecord {
    return this.productModel.getCategory();
  }

  getDuid(): string {
    return this.iotDevice.duid;
  }

  getDeviceName(): string {
    return this.iotDevice.name;
  }

  getDevicePicture(): string {
    return devicePicture(this.getProduct(), this.getColor());
  }

  getDeviceCardPicUrl(): string {
    return deviceCardPicture(this.getProduct(), this.getColor());
  }

  getSilentOtaSwitch(): boolean | undefined {
    return this.iotDevice.silentOtaSwitch;
  }

  getOnline(): boolean {
    return this.iotDevice.online;
  }

  getLocalkey(): string | undefined {
    return this.iotDevice.localKey;
  }

  getIsShare(): boolean | undefined {
    return this.iotDevice.share;
  }

  getFv(): string | undefined {
    return this.iotDevice.fv;
  }

  getLastActiveTime(): number | undefined {
    return this.iotDevice.activeTime;
  }

  /** The catalogue doesn't know the device's product. */
  isNotProductWhitelisted(): boolean {
    return this.getProduct().model === '';
  }

  protected getColor(): string | undefined {
    return getColorFromSN(this.iotDevice);
  }
}
