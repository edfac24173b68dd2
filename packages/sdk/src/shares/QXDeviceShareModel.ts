import type { IotDevice, IotProduct } from '../devices/HomeDevices';
import { deviceCardPicture, devicePicture, getShownColor } from '../devices/pictures';
import type { CategoryRecord, ProductRecord } from '../products/ProductResponse';
import type { QXProductModel } from '../products/QXProductModel';
import type { IotReceivedDevice, IotSharedDevice } from './shareRecords';

/** A device of the sharing lists: one of the user's own, or one that another user shares. */
export class QXDeviceShareModel {
  constructor(
    /** None for a received share. */
    private readonly iotDevice: IotDevice | null,
    private readonly iotProduct: IotProduct | null,
    /** For an own device, a record made from it. */
    private readonly iotReceivedDevice: IotReceivedDevice,
    /** Empty unless the user shares the device with others. */
    private readonly iotSharedDevice: IotSharedDevice,
    private readonly productModel: QXProductModel,
  ) {}

  getIotDevice(): IotDevice | null {
    return this.iotDevice;
  }

  getIotProduct(): IotProduct | null {
    return this.iotProduct;
  }

  getIotReceivedDevice(): IotReceivedDevice {
    return this.iotReceivedDevice;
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
    return this.iotReceivedDevice.duid;
  }

  getDeviceName(): string {
    return this.iotReceivedDevice.name;
  }

  getDevicePicture(): string {
    return devicePicture(this.getProduct(), getShownColor(this.iotDevice ?? {}));
  }

  getDeviceCardPicUrl(): string {
    return deviceCardPicture(this.getProduct(), getShownColor(this.iotDevice ?? {}));
  }

  /** When the share began; for an own device, when it was activated. */
  getShareTime(): number | undefined {
    return this.iotReceivedDevice.shareTime;
  }

  getLastActiveTime(): number | undefined {
    return this.iotReceivedDevice.shareTime;
  }

  getStatus(): IotReceivedDevice['status'] {
    return this.iotReceivedDevice.status;
  }

  getReceivedToken(): string | undefined {
    return this.iotReceivedDevice.token;
  }

  getReceivedUuid(): string {
    return this.iotReceivedDevice.uuid;
  }

  getNickname(): string {
    return this.iotReceivedDevice.nickname;
  }

  /** Empty unless the user shares the device with others. */
  getShareDeviceDuid(): string {
    return this.iotSharedDevice.duid;
  }

  getIsShareDevice(): boolean {
    return Boolean(this.iotDevice?.share) || this.iotReceivedDevice.duid !== '';
  }

  getIotDeviceLastActiveTime(): number {
    return this.iotDevice?.activeTime ?? 0;
  }

  isLimitedTimeShare(): boolean {
    return this.iotReceivedDevice.shareType === 'LIMITED_TIME';
  }

  getShareExpiredTime(): IotReceivedDevice['shareExpiredTime'] {
    return this.iotReceivedDevice.shareExpiredTime;
  }

  /** The catalogue doesn't know the device's product. */
  isNotProductWhitelisted(): boolean {
    return this.getProduct().model === '';
  }
}
