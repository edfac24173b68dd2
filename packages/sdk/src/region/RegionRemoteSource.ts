import { BaseApi } from '../cloud/BaseApi';
import { base64GzipDecode } from '../crypto/base64GzipDecode';
import { incompleteAnswer } from '../errors/incompleteAnswer';
import type { CountryListDocument } from './countries/CountryListDocument';
import { countryListIn } from './countries/countryListIn';

/**
 * Requests country lists from a data centre by its full address. It never changes the address of the account client,
 * which all sign-ins share: the next password would go to the wrong data centre.
 */
export class RegionRemoteSource extends BaseApi {
  async getCountryVersion(address: string): Promise<{ v: number }> {
    const answer = await this.get<{ v: number } | undefined>(`${address}/api/v1/country/version`);
    if (typeof answer?.v !== 'number') throw incompleteAnswer('a version');
    return answer;
  }

  async getCountryList(address = ''): Promise<CountryListDocument> {
    const answer = await this.get<{ d?: string } | undefined>(`${address}/api/v1/country/list`);
    const list = answer?.d && countryListIn(JSON.parse(await base64GzipDecode(answer.d)));
    if (!list) throw incompleteAnswer('countries');
    return list;
  }
}
