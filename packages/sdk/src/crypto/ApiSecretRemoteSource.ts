import { BaseApi } from '../cloud/BaseApi';

export class ApiSecretRemoteSource extends BaseApi {
  /** Asks for a sign key under a seed of letters and digits. */
  requestSignKey(ks: string): Promise<{ k?: string } | undefined> {
    return this.post(`/api/v3/key/sign?s=${ks}`);
  }
}
