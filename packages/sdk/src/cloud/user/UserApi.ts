import type { IHttpClient, Reply } from '../../http/IHttpClient';

export class UserApi {
  constructor(private readonly httpClient: IHttpClient) {}

  logout(): Reply {
    return this.httpClient.post('/api/v1/logout');
  }

  getUserInfo(): Reply {
    return this.httpClient.get('/api/v1/userInfo');
  }

  getAppconfig(type: string): Reply {
    return this.httpClient.get('/api/v2/appconfig', { type });
  }

  /** Looks an account up by its phone number or e-mail address. */
  queryUserInfo(username: string): Reply {
    return this.httpClient.get('/api/v1/queryUser', { username });
  }

  getDeviceShareHistoryUsers(): Reply {
    return this.httpClient.post('/api/v1/getDeviceShareHistoryUsers');
  }
}
