import type { IHttpClient, Reply } from '../../http/IHttpClient';

/** Several devices are one text, their ids joined by commas. The server splits it before it decodes the ids. */
const encodeIds = (duids: string) => duids.split(',').map(encodeURIComponent).join(',');

export class IotFirmwareUpdateApi {
  constructor(private readonly httpClient: IHttpClient) {}

  getFirmwareUpdateResponse(duids: string, lang: string): Reply {
    const query = `lang=${encodeURIComponent(lang)}&duids=${encodeIds(duids)}`;
    return this.httpClient.get(`/ota/firmware/updatev2?${query}`);
  }

  getFirmwareUpdateStatus(duids: string): Reply {
    return this.httpClient.get(`/ota/firmware/upgrade/status?duids=${encodeIds(duids)}`);
  }

  firmwareStartUpdate(duid: string): Reply {
    return this.httpClient.post(`/ota/device/${encodeURIComponent(duid)}/upgrade`);
  }

  forceUpgradeToLatestStable(duid: string): Reply {
    return this.httpClient.post(`/ota/device/${encodeURIComponent(duid)}/upgrade/latest-stable`);
  }

  putDeviceAutoOta(duid: string, isOn: boolean): Reply {
    return this.httpClient.put(`/user/devices/${encodeURIComponent(duid)}`, {
      silentOtaSwitch: String(isOn),
    });
  }

  getDeviceDetail(duid: string): Reply {
    return this.httpClient.get(`/user/devices/${encodeURIComponent(duid)}`);
  }
}
