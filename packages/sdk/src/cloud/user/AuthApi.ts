import type { ApiSign } from '../../crypto/ApiSecretLocalSource';
import { signHeaders } from '../../http/headers';
import type { IHttpClient, Reply } from '../../http/IHttpClient';

export class AuthApi {
  constructor(private readonly httpClient: IHttpClient) {}

  /** Asks for a sign key under a seed of letters and digits. */
  requestSignKey(ks: string): Reply {
    return this.httpClient.post(`/api/v3/key/sign?s=${ks}`);
  }

  captcha(sign: ApiSign, platform: string): Reply {
    return this.httpClient.post('/api/v4/key/captcha', { platform }, signHeaders(sign));
  }
}
