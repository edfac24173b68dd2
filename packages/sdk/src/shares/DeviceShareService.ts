import type { IotDeviceShareApi } from '../cloud/iot/IotDeviceShareApi';
import { payloadsOf } from '../cloud/payloadsOf';
import { transformIotResponsePromise, transformResponsePromise } from '../cloud/serviceReplies';

export type DeviceShareService = ReturnType<typeof deviceShareService>;

export const deviceShareService = (api: IotDeviceShareApi) => ({
  ...payloadsOf(api, transformIotResponsePromise),
  removeDeviceShareHistoryUser: (contact: string) =>
    transformResponsePromise(api.removeDeviceShareHistoryUser(contact)),
});
