import { isSuccess, type UserApiResponse } from '../cloud/envelopes';
import type { IHttpClient } from '../http/IHttpClient';
import { withoutNulls } from '../text/withoutNulls';
import type { WarrantyResponse } from './WarrantyCard';

export class WarrantyCardRemoteSource {
  constructor(private readonly httpClient: IHttpClient) {}

  /** Days as "YYYY-MM-DD". Null when the cloud has no card; only a lost request fails. */
  async requestWarrantyCard(
    sn: string,
    activationDate: string,
    requestDate: string,
  ): Promise<WarrantyResponse | null> {
    const path = `/api/v1/user/warranty/${encodeURIComponent(sn)}/info`;
    const reply: UserApiResponse = Object(await this.httpClient.post(path, { requestDate, activationDate }));
    return isSuccess(reply) ? ((withoutNulls(reply.data) as WarrantyResponse | undefined) ?? null) : null;
  }
}
