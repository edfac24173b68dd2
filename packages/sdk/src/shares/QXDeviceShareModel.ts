import { DeviceModel } from '../devices/DeviceModel';
import type { IotDevice, IotProduct } from '../devices/HomeDevices';
import type { QXProductModel } from '../products/QXProductModel';
import type { IotReceivedDevice, IotSharedDevice } from './shareRecords';

/** A device in the lists of shares: one of the user's own, or one that another user shares. */
export class QXDeviceShareModel extends DeviceModel<IotDevice | null, IotProduct | null> {
  constructor(
    /** Null for a received share. */
    iotDevice: IotDevice | null,
    iotProduct: IotProduct | null,
    /** The received share. For the user's own devices, a record of the same form. */
    private readonly iotReceivedDevice: IotReceivedDevice,
    /** Empty unless the user shares the device with others. */
    private readonly iotSharedDevice: IotSharedDevice,
    productModel: QXProductModel,
  ) {
    super(iotDevice, iotProduct, productModel);
  }

  getIotReceivedDevice(): IotReceivedDevice {
    return this.iotReceivedDevice;
  }

  getDuid(): string {
    return this.iotReceivedDevice.duid;
  }

  getDeviceName(): string {
    return this.iotReceivedDevice.name;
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
}
