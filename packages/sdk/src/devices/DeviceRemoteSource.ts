import { BaseIotApi } from '../cloud/BaseIotApi';
import { getObjectFromJson } from '../text/getObjectFromJson';

/** A device's present values by data point. */
export type DeviceShadow = Record<string, unknown>;

export class DeviceRemoteSource extends BaseIotApi {
  async loadShadow(duid: string): Promise<DeviceShadow> {
    return getObjectFromJson(await this.get(`devices/${encodeURIComponent(duid)}/shadow`)) as DeviceShadow;
  }
}
