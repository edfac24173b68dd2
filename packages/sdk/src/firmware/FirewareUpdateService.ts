import type { IotFirmwareUpdateApi } from '../cloud/iot/IotFirmwareUpdateApi';
import { payloadsOf } from '../cloud/payloadsOf';
import { transformIotResponsePromise } from '../cloud/serviceReplies';

export type FirewareUpdateService = ReturnType<typeof firewareUpdateService>;

export const firewareUpdateService = (api: IotFirmwareUpdateApi) => ({
  ...payloadsOf(api, transformIotResponsePromise),
  /** Answers the whole envelope, or its JSON text: the caller reads `success` itself. */
  putDeviceAutoOta: api.putDeviceAutoOta,
});
