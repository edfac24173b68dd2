import { BaseIotApi } from '../cloud/BaseIotApi';
import { getObjectFromJson } from '../text/getObjectFromJson';
import { withoutNulls } from '../text/withoutNulls';

/** A device's present values by data point. */
export type DeviceShadow = Record<string, unknown>;

export class DeviceRemoteSource extends BaseIotApi {
  async loadShadow(duid: string): Promise<DeviceShadow> {
    const shadow = await this.get(`devices/${encodeURIComponent(duid)}/shadow`);
    return Object(withoutNulls(getObjectFromJson(shadow)));
  }
}
