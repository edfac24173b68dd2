import { BaseApi } from '../cloud/BaseApi';

export class ApiSecretRemoteSource extends BaseApi {
  /**
   * Requests a sign key for a seed of letters and digits. Without an address, the request goes where the client points.
   */
  requestSignKey(ks: string, address = ''): Promise<{ k?: string } | undefined> {
    return this.post(`${address}/api/v3/key/sign?s=${ks}`);
  }
}
