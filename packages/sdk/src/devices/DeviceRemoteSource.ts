import { BaseIotApi } from '../cloud/BaseIotApi';
import { IotErrorCode } from '../errors/IotErrorCode';
import { createApiErrorByMessage } from '../errors/QXApiExecption';
import { getObjectFromJson } from '../text/getObjectFromJson';
import { withoutNulls } from '../text/withoutNulls';

/** A device's present values by data point. */
export type DeviceShadow = Record<string, unknown>;

export class DeviceRemoteSource extends BaseIotApi {
  async loadShadow(duid: string): Promise<DeviceShadow> {
    const shadow = getObjectFromJson(await this.get(`devices/${encodeURIComponent(duid)}/shadow`));
    // That a value is missing means something, so an answer without any record is none.
    if (!shadow) throw createApiErrorByMessage('The answer has no shadow', IotErrorCode.NETWORK_ERR);
    return Object(withoutNulls(shadow));
  }
}
