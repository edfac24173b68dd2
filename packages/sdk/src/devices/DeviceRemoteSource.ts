import { BaseIotApi } from '../cloud/BaseIotApi';
import { IotErrorCode } from '../errors/IotErrorCode';
import { createApiErrorByMessage } from '../errors/QXApiExecption';
import { getObjectFromJson } from '../text/getObjectFromJson';
import { withoutNulls } from '../text/withoutNulls';

/** A device's current values by data point. */
export type DeviceShadow = Record<string, unknown>;

export class DeviceRemoteSource extends BaseIotApi {
  async loadShadow(duid: string): Promise<DeviceShadow> {
    const shadow = getObjectFromJson(await this.get(`devices/${encodeURIComponent(duid)}/shadow`));
    // A missing value has a meaning of its own. So an answer without any record must not pass for an empty record.
    if (!shadow) throw createApiErrorByMessage('The answer has no shadow', IotErrorCode.NETWORK_ERR);
    return Object(withoutNulls(shadow));
  }
}
