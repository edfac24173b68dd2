/*
 * Checks which language a country's name comes from, with the built-in list and with one that has
 * only English names.
 */
import { expect, test } from 'vitest';
import { InbuiltCountryList } from './countries/InbuiltCountryList';
import { countryByAbbr, localizedCountries } from './LocalizedCountry';

test.each([
  ['zh-Hant', '美國'],
  ['zh-HK', '美國'],
  ['es-LA', 'Estados Unidos'],
  ['cy', 'USA'],
])('in %s, a country is called %s', (language, name) => {
  expect(countryByAbbr(InbuiltCountryList, 'US', language).name).toBe(name);
});

test('a list that lacks a language borrows its names; new countries have their English ones', () => {
  const country = countryByAbbr(InbuiltCountryList, 'DE', 'en');
  // Both entries carry Germany's English `name`, which the looked-up names must override: Spanish
  // from the built-in list, 'Newland' from this one.
  const newer = {
    countries: [country, { ...country, abbr: 'AA' }],
    i18n: [{ lang: 'en', names: [{ abbr: 'AA', name: 'Newland' }] }],
  };
  expect(localizedCountries(newer, 'es').map(({ name }) => name)).toEqual(['Alemania', 'Newland']);
});
