import type { IHttpClient, Reply } from '../../http/IHttpClient';

export class IotDeviceApi {
  constructor(
    private readonly httpClient: IHttpClient,
    private readonly homes: string,
  ) {}

  getHomeDevices(qxHomeId: number): Reply {
    return this.httpClient.get(`${this.homes}/${qxHomeId}`);
  }
}
