/*
 * Checks every built-in language's names against the country list.
 */
import { expect, test } from 'vitest';
import { InbuiltCountryList } from './InbuiltCountryList';

const { countries, i18n } = InbuiltCountryList;

test.each(i18n)('every country has its name in $lang', ({ lang, names }) => {
  // Order counts too: swapped lines fail.
  expect(names.map(({ abbr }) => abbr)).toEqual(countries.map(({ abbr }) => abbr));
  expect(names.filter(({ name }) => !name.trim())).toEqual([]);
  // A single country missing from the pinyin fails zh-Hans.
  expect(names.filter(({ spell }) => spell)).toHaveLength(lang === 'zh-Hans' ? countries.length : 0);
});
