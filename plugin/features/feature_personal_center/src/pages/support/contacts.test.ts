import { config } from '@norvane/sdk/src/config';
import { expect, test } from 'vitest';
import { generalContact, lawnMowerEmail } from './contacts';

const { general, byRegion, lawnMower } = config.support;

test.each([
  [{ country: 'DE', countrycode: '49' }, byRegion.de, lawnMower.eu],
  [{ country: 'US', countrycode: '1' }, byRegion.us, lawnMower.us],
  [{ country: 'RU', countrycode: '7' }, { tel: '', ...byRegion.ru }, ''],
  // The dial code overrules the country, and stands in for it.
  [{ country: 'US', countrycode: '61' }, byRegion.au, lawnMower.au],
  [{ countrycode: '46' }, { tel: '', ...byRegion.se }, lawnMower.eu],
  [{ country: 'constructor' }, { tel: '', email: general }, ''],
  [{}, { tel: '', email: general }, ''],
])('%o finds its support', (region, contact, email) => {
  expect(generalContact(region)).toEqual(contact);
  expect(lawnMowerEmail(region)).toBe(email);
});
