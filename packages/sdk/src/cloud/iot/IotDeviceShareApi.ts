import type { IHttpClient, Reply } from '../../http/IHttpClient';
import type { ShareTimeType } from '../../shares/ShareTimeType';

/** Sharing devices. Recent contacts are kept by the user API. */
export class IotDeviceShareApi {
  constructor(
    private readonly httpClient: IHttpClient,
    private readonly userClient: IHttpClient,
  ) {}

  getSharedDevices(): Reply {
    return this.httpClient.get('/user/deviceshare/query/shareddevices');
  }

  getReceivedDevices(): Reply {
    return this.httpClient.get('/user/deviceshare/query/receiveddevices');
  }

  queryDeviceshareUsers(duid: string): Reply {
    return this.httpClient.get(`/user/deviceshare/query/${encodeURIComponent(duid)}/users`);
  }

  shareDevice(to: string, duids: string): Reply {
    return this.httpClient.post('/user/deviceshare/share', { to, duids });
  }

  shareDeviceV2(to: string, duids: string, type: ShareTimeType): Reply {
    return this.httpClient.post('/v2/user/deviceshare/share', { to, duids, type });
  }

  acceptShareDevice(from: string, token: string): Reply {
    return this.httpClient.post('/user/deviceshare/accept', { from, t: token });
  }

  rejectShareDevice(token: string): Reply {
    return this.httpClient.post('/user/deviceshare/reject', { t: token });
  }

  cancelShareDevice(by: string, byType: string, ids: string[]): Reply {
    return this.httpClient.post('/user/deviceshare/cancel', { by, byType, ids: ids.join(',') });
  }

  removeDeviceShare(ids: string): Reply {
    return this.httpClient.post('/user/deviceshare/remove', { ids });
  }

  removeDeviceShareHistoryUser(user: string): Reply {
    return this.userClient.post('/api/v1/removeDeviceShareHistoryUser', { user });
  }
}
