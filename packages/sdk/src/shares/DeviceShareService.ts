import type { IotDeviceShareApi } from '../cloud/iot/IotDeviceShareApi';
import { transformIotResponsePromise, transformResponsePromise } from '../cloud/serviceReplies';
import type { ShareTimeType } from './ShareTimeType';
import type { IotReceivedDevice, IotSharedDevice, SharedUserRecord } from './shareRecords';

/** Sharing devices with others. What the cloud refuses is rejected with a `ServiceError`. */
export class DeviceShareService {
  constructor(private readonly deviceShareApi: IotDeviceShareApi) {}

  getSharedDevices(): Promise<IotSharedDevice[] | null> {
    return transformIotResponsePromise(this.deviceShareApi.getSharedDevices());
  }

  getReceivedDevices(): Promise<IotReceivedDevice[] | null> {
    return transformIotResponsePromise(this.deviceShareApi.getReceivedDevices());
  }

  queryDeviceshareUsers(duid: string): Promise<SharedUserRecord[] | null> {
    return transformIotResponsePromise(this.deviceShareApi.queryDeviceshareUsers(duid));
  }

  shareDevice(to: string, duids: string): Promise<unknown> {
    return transformIotResponsePromise(this.deviceShareApi.shareDevice(to, duids));
  }

  shareDeviceV2(to: string, duids: string, type: ShareTimeType): Promise<unknown> {
    return transformIotResponsePromise(this.deviceShareApi.shareDeviceV2(to, duids, type));
  }

  /** Takes the sharer's `uuid` and the share's `token`. */
  acceptShareDevice(from: string, token: string): Promise<unknown> {
    return transformIotResponsePromise(this.deviceShareApi.acceptShareDevice(from, token));
  }

  rejectShareDevice(token: string): Promise<unknown> {
    return transformIotResponsePromise(this.deviceShareApi.rejectShareDevice(token));
  }

  /** Ends the shares of a device (`byType` "DEVICE") with the given users. */
  cancelShareDevice(by: string, byType: string, ids: string[]): Promise<unknown> {
    return transformIotResponsePromise(this.deviceShareApi.cancelShareDevice(by, byType, ids));
  }

  /** Leaves a device that another user shares. */
  removeDeviceShare(ids: string): Promise<unknown> {
    return transformIotResponsePromise(this.deviceShareApi.removeDeviceShare(ids));
  }

  /** Forgets a recent contact. */
  removeDeviceShareHistoryUser(user: string): Promise<unknown> {
    return transformResponsePromise(this.deviceShareApi.removeDeviceShareHistoryUser(user));
  }
}
