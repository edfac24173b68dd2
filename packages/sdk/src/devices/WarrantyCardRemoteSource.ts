import { isSuccess, type UserApiResponse } from '../cloud/envelopes';
import type { IHttpClient } from '../http/IHttpClient';
import { withoutNulls } from '../text/withoutNulls';
import type { WarrantyResponse } from './WarrantyCard';

export class WarrantyCardRemoteSource {
  constructor(private readonly httpClient: IHttpClient) {}

  /**
   * Dates are "YYYY-MM-DD". Null when the cloud has no warranty card for the device; fails only when the request is
   * lost.
   */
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
