import type { IHttpClient, Reply } from '../../http/IHttpClient';

export class ProductApi {
  constructor(
    private readonly httpClient: IHttpClient,
    private readonly catalogue: string,
  ) {}

  getProducts(): Reply {
    return this.httpClient.get(this.catalogue);
  }

  getProductResetWifiInfo(model: string): Reply {
    return this.httpClient.get('/api/v2/product/resetwifiinfo', { model });
  }
}
