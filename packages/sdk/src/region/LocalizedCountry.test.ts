import { expect, test } from 'vitest';
import { InbuiltCountryList } from './countries/InbuiltCountryList';
import { countryByAbbr } from './LocalizedCountry';

test.each([
  ['zh-Hant', '美國'],
  ['zh-HK', '美國'],
  ['es-LA', 'Estados Unidos'],
  ['cy', 'USA'],
])('in %s, a country is called %s', (language, name) => {
  expect(countryByAbbr(InbuiltCountryList, 'US', language).name).toBe(name);
});
