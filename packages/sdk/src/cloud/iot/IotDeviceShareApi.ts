import type { ShareTimeType } from '../../shares/ShareTimeType';
import type { IotReceivedDevice, IotSharedDevice, SharedUserRecord } from '../../shares/shareRecords';
import type { Edition } from '../Edition';

export type IotDeviceShareApi = ReturnType<typeof iotDeviceShareApi>;

export const iotDeviceShareApi = ({ iot, user }: Edition) => ({
  getSharedDevices: () => iot.get<IotSharedDevice[] | null>('/user/deviceshare/query/shareddevices'),

  getReceivedDevices: () => iot.get<IotReceivedDevice[] | null>('/user/deviceshare/query/receiveddevices'),

  queryDeviceshareUsers: (duid: string) =>
    iot.get<SharedUserRecord[] | null>(`/user/deviceshare/query/${encodeURIComponent(duid)}/users`),

  shareDevice: (to: string, duids: string) => iot.post('/user/deviceshare/share', { to, duids }),

  shareDeviceV2: (to: string, duids: string, type: ShareTimeType) =>
    iot.post('/v2/user/deviceshare/share', { to, duids, type }),

  /** `from` is the sharer's `uuid`, `token` that of the share. */
  acceptShareDevice: (from: string, token: string) =>
    iot.post('/user/deviceshare/accept', { from, t: token }),

  rejectShareDevice: (token: string) => iot.post('/user/deviceshare/reject', { t: token }),

  /** Stops sharing the device `by` with the users `ids`. `byType` is "DEVICE". */
  cancelShareDevice: (by: string, byType: string, ids: string[]) =>
    iot.post('/user/deviceshare/cancel', { by, byType, ids: ids.join(',') }),

  /** Leaves devices that other users share. */
  removeDeviceShare: (ids: string) => iot.post('/user/deviceshare/remove', { ids }),

  /** Removes a recent contact. Unlike the shares, these are kept by the user API. */
  removeDeviceShareHistoryUser: (contact: string) =>
    user.post('/api/v1/removeDeviceShareHistoryUser', { user: contact }),
});
