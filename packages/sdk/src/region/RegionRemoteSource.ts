import { BaseApi } from '../cloud/BaseApi';
import { base64GzipDecode } from '../crypto/base64GzipDecode';
import type { CountryListDocument } from './countries/CountryListDocument';

/**
 * Asks a data centre by its full address. The account client, which all sign-ins share, stays where it points: a
 * look-up must never send the next password to another data centre.
 */
export class RegionRemoteSource extends BaseApi {
  getCountryVersion(address: string): Promise<{ v: number }> {
    return this.get(`${address}/api/v1/country/version`);
  }

  async getCountryList(address: string): Promise<CountryListDocument> {
    const { d } = await this.get<{ d: string }>(`${address}/api/v1/country/list`);
    const list = JSON.parse(base64GzipDecode(d));
    if (!Array.isArray(list?.countries)) throw new Error('The country list is damaged');
    return list;
  }
}
