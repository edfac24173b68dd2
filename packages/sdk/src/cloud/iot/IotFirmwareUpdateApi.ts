import type { OtaStatusInfo, OtaVersionInfo } from '../../firmware/otaRecords';
import type { Edition } from '../Edition';

export type IotFirmwareUpdateApi = ReturnType<typeof iotFirmwareUpdateApi>;

/**
 * `duids` are ids joined by commas. The server splits the text before it decodes the ids, so the commas stay unencoded.
 */
const encodeIds = (duids: string) => duids.split(',').map(encodeURIComponent).join(',');

export const iotFirmwareUpdateApi = ({ iot }: Edition) => ({
  /** `duids` are the ids of the devices, joined by commas. */
  getFirmwareUpdateResponse(duids: string, lang: string) {
    const query = `lang=${encodeURIComponent(lang)}&duids=${encodeIds(duids)}`;
    return iot.get<OtaVersionInfo[] | null>(`/ota/firmware/updatev2?${query}`);
  },

  /** `duids` are the ids of the devices, joined by commas. */
  getFirmwareUpdateStatus: (duids: string) =>
    iot.get<OtaStatusInfo[] | null>(`/ota/firmware/upgrade/status?duids=${encodeIds(duids)}`),

  firmwareStartUpdate: (duid: string) => iot.post(`/ota/device/${encodeURIComponent(duid)}/upgrade`),

  /** Makes the device install the latest stable firmware again. */
  forceUpgradeToLatestStable: (duid: string) =>
    iot.post(`/ota/device/${encodeURIComponent(duid)}/upgrade/latest-stable`),

  putDeviceAutoOta: (duid: string, isOn: boolean) =>
    iot.put(`/user/devices/${encodeURIComponent(duid)}`, { silentOtaSwitch: String(isOn) }),

  getDeviceDetail: (duid: string) => iot.get(`/user/devices/${encodeURIComponent(duid)}`),
});
