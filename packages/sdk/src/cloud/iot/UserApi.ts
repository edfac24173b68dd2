import type { IHttpClient, Reply } from '../../http/IHttpClient';

export class UserApi {
  constructor(private readonly httpClient: IHttpClient) {}

  logout(): Reply {
    return this.httpClient.post('/auth/logout');
  }
}
