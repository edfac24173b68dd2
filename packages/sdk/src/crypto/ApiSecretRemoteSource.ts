import { BaseApi } from '../cloud/BaseApi';

export class ApiSecretRemoteSource extends BaseApi {
  /** Asks for a sign key under a seed of letters and digits; without an address, where the client points. */
  requestSignKey(ks: string, address = ''): Promise<{ k?: string } | undefined> {
    return this.post(`${address}/api/v3/key/sign?s=${ks}`);
  }
}
