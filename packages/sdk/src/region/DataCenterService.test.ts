/*
 * Checks the way from a country's abbreviation through its data centre to an account API address,
 * against the real `config`.
 */
import { expect, test } from 'vitest';
import { config } from '../config';
import { countries } from './countries/countries';
import { DataCenterService } from './DataCenterService';
import { DataCenterUtil } from './DataCenterUtil';

// The lookup itself is case-sensitive, so 'eu' finds nothing, and it accepts own keys only, which
// rules out the inherited 'constructor'.
test('only data centres have an address', () => {
  const addressOf = (dc: string) => new DataCenterUtil().getAccountApiByDc(dc);
  expect(['EU', 'eu', 'constructor'].map(addressOf)).toEqual([config.accountApi.EU, undefined, undefined]);
});

test('the account API follows the country, and stays where its data centre is unknown', () => {
  const service = new DataCenterService(new DataCenterUtil());
  const texts = { code: '', chinese: '', english: '', spell: '' };
  service.initDefaultCountry([
    { ...texts, abbr: 'DE', dc: 'eu' },
    { ...texts, abbr: 'FR', dc: 'moon' },
  ]);
  const addressFor = (abbr: string) => {
    const country = countries.find(candidate => candidate.abbr === abbr);
    if (country) service.updateEndPointByRegion(country);
    return service.getAccountEndPoint();
  };
  const { CN, EU } = config.accountApi;
  // The order counts, as the service keeps its last address: 'eu' is stored as 'EU', 'MOON' leaves
  // that in place, and the unlisted US falls back to CN.
  expect([service.getAccountEndPoint(), addressFor('DE'), addressFor('FR'), addressFor('US')]).toEqual([
    CN,
    EU,
    EU,
    CN,
  ]);
});
