import type { IotFirmwareUpdateApi } from '../cloud/iot/IotFirmwareUpdateApi';
import { payloadsOf } from '../cloud/payloadsOf';
import { transformIotResponsePromise, wholeReply } from '../cloud/serviceReplies';

export type FirewareUpdateService = ReturnType<typeof firewareUpdateService>;

export const firewareUpdateService = (api: IotFirmwareUpdateApi) => ({
  ...payloadsOf(api, transformIotResponsePromise),
  firmwareStartUpdate: (duid: string) =>
    wholeReply(api.firmwareStartUpdate(duid), transformIotResponsePromise),
  forceUpgradeToLatestStable: (duid: string) =>
    wholeReply(api.forceUpgradeToLatestStable(duid), transformIotResponsePromise),
  /** Returns the whole envelope or its JSON text, so the caller has to read `success`. */
  putDeviceAutoOta: api.putDeviceAutoOta,
});
