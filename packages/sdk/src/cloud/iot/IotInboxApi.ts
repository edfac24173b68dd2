import type { IHttpClient, Reply } from '../../http/IHttpClient';

export class IotInboxApi {
  constructor(private readonly httpClient: IHttpClient) {}

  getInboxLatest(): Reply {
    return this.httpClient.get('/user/inbox/latest');
  }

  getInboxLatestDetail(): Reply {
    return this.httpClient.get('user/inbox/latest/detail');
  }

  getInboxMessages(offset: number, limit: number, type: string, duid = ''): Reply {
    const page = { offset: String(offset), limit: String(limit), type };
    return this.httpClient.get('/user/inbox', duid ? { ...page, duid } : page);
  }
}
