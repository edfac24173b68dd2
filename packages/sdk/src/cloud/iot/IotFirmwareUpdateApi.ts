import type { OtaStatusInfo, OtaVersionInfo } from '../../firmware/otaRecords';
import type { Edition } from '../Edition';

export type IotFirmwareUpdateApi = ReturnType<typeof iotFirmwareUpdateApi>;

/** Several devices are one text, their ids joined by commas. The server splits it before it decodes the ids. */
const encodeIds = (duids: string) => duids.split(',').map(encodeURIComponent).join(',');

export const iotFirmwareUpdateApi = ({ iot }: Edition) => ({
  /** Takes the ids of several devices joined by commas. */
  getFirmwareUpdateResponse(duids: string, lang: string) {
    const query = `lang=${encodeURIComponent(lang)}&duids=${encodeIds(duids)}`;
    return iot.get<OtaVersionInfo[] | null>(`/ota/firmware/updatev2?${query}`);
  },

  /** Takes the ids of several devices joined by commas. */
  getFirmwareUpdateStatus: (duids: string) =>
    iot.get<OtaStatusInfo[] | null>(`/ota/firmware/upgrade/status?duids=${encodeIds(duids)}`),

  firmwareStartUpdate: (duid: string) => iot.post(`/ota/device/${encodeURIComponent(duid)}/upgrade`),

  /** Makes the device fetch the latest stable firmware once more. */
  forceUpgradeToLatestStable: (duid: string) =>
    iot.post(`/ota/device/${encodeURIComponent(duid)}/upgrade/latest-stable`),

  putDeviceAutoOta: (duid: string, isOn: boolean) =>
    iot.put(`/user/devices/${encodeURIComponent(duid)}`, { silentOtaSwitch: String(isOn) }),

  getDeviceDetail: (duid: string) => iot.get(`/user/devices/${encodeURIComponent(duid)}`),
});
