import type { IotFirmwareUpdateApi } from '../cloud/iot/IotFirmwareUpdateApi';
import { payloadsOf } from '../cloud/payloadsOf';
import { transformIotResponsePromise } from '../cloud/serviceReplies';

export type FirewareUpdateService = ReturnType<typeof firewareUpdateService>;

export const firewareUpdateService = (api: IotFirmwareUpdateApi) => ({
  ...payloadsOf(api, transformIotResponsePromise),
  /** Returns the whole envelope or its JSON text, so the caller has to read `success`. */
  putDeviceAutoOta: api.putDeviceAutoOta,
});
