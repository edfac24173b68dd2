import type { IHttpClient, Reply } from '../../http/IHttpClient';

export class HomeApi {
  constructor(private readonly httpClient: IHttpClient) {}

  getHomeInfo(): Reply {
    return this.httpClient.get('/api/v1/getHomeDetail');
  }

  getDevicesOrder(homeId: number): Reply {
    return this.httpClient.get(`/api/v1/home/${homeId}/devices/order`, { type: 'HOME' });
  }

  saveDevicesOrder(homeId: number, order: object): Reply {
    return this.httpClient.post(`/api/v1/home/${homeId}/devices/order`, order);
  }
}
