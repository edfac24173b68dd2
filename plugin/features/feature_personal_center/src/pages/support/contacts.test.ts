/*
 * Checks generalContact and lawnMowerEmail against one table of regions, with expectations read
 * from the same config.
 */
import { config } from '@norvane/sdk/src/config';
import { expect, test } from 'vitest';
import { generalContact, lawnMowerEmail } from './contacts';

const { general, byRegion, lawnMower } = config.support;

// An empty `tel` stands before the spread where the config may give no hotline. 'constructor'
// proves that a name inherited by every object is not taken for a region.
test.each([
  [{ country: 'DE', countryCode: '49' }, byRegion.de, lawnMower.eu],
  [{ country: 'US', countryCode: '1' }, byRegion.us, lawnMower.us],
  [{ country: 'RU', countryCode: '7' }, { tel: '', ...byRegion.ru }, ''],
  // The dial code overrules the country, and stands in for it.
  [{ country: 'US', countryCode: '61' }, byRegion.au, lawnMower.au],
  [{ country: '', countryCode: '46' }, { tel: '', ...byRegion.se }, lawnMower.eu],
  [{ country: 'constructor', countryCode: '' }, { tel: '', email: general }, ''],
])('%o finds its support', (region, contact, email) => {
  expect(generalContact(region)).toEqual(contact);
  expect(lawnMowerEmail(region)).toBe(email);
});
