import type { IotFirmwareUpdateApi } from '../cloud/iot/IotFirmwareUpdateApi';
import { transformIotResponsePromise } from '../cloud/serviceReplies';
import type { Reply } from '../http/IHttpClient';
import type { OtaStatusInfo, OtaVersionInfo } from './otaRecords';

/** Firmware updates. What the cloud refuses is rejected with a `ServiceError`. */
export class FirewareUpdateService {
  constructor(private readonly firewareupdateApi: IotFirmwareUpdateApi) {}

  /** Takes the ids of several devices joined by commas. */
  getFirmwareUpdateResponse(duids: string, lang: string): Promise<OtaVersionInfo[] | null> {
    return transformIotResponsePromise(this.firewareupdateApi.getFirmwareUpdateResponse(duids, lang));
  }

  /** Takes the ids of several devices joined by commas. */
  getFirmwareUpdateStatus(duids: string): Promise<OtaStatusInfo[] | null> {
    return transformIotResponsePromise(this.firewareupdateApi.getFirmwareUpdateStatus(duids));
  }

  firmwareStartUpdate(duid: string): Promise<unknown> {
    return transformIotResponsePromise(this.firewareupdateApi.firmwareStartUpdate(duid));
  }

  /** Makes the device fetch the latest stable firmware once more. */
  forceUpgradeToLatestStable(duid: string): Promise<unknown> {
    return transformIotResponsePromise(this.firewareupdateApi.forceUpgradeToLatestStable(duid));
  }

  /** Answers the whole envelope, or its JSON text: the caller reads `success` itself. */
  putDeviceAutoOta(duid: string, isOn: boolean): Reply {
    return this.firewareupdateApi.putDeviceAutoOta(duid, isOn);
  }
}
