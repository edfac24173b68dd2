/*
 * Reads single fields of the IoT device that `DeviceModel` holds; those the cloud may leave out
 * come back undefined.
 */
import { DeviceModel } from './DeviceModel';
import type { IotDevice, IotProduct } from './HomeDevices';

/** A device in the user's home. */
export class QXDeviceModel extends DeviceModel<IotDevice, IotProduct> {
  getDuid(): string {
    return this.iotDevice.duid;
  }

  getDeviceName(): string {
    return this.iotDevice.name;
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

  /**
   * A colour chosen in `setting` doesn't count here: a device with the serial number "1234W" and
   * the chosen colour "R" shows its "W" picture.
   */
  protected override getColor(): string | null {
    return this.getColorFromSN();
  }
}
