/*
 * Checks which language is chosen when only some languages have tables.
 */
import { expect, test } from 'vitest';
import { languageWithTexts } from './languageWithTexts';

test.each([
  ['iw-IL', ['he'], 'he'],
  ['es-419', ['es', 'en'], 'es'],
  ['zh-HK', ['zh-Hans', 'zh-Hant'], 'zh-Hant'],
  ['zh-TW', ['zh-Hans'], 'zh-Hans'],
  ['zh-Hans', ['de'], 'en'],
])('a phone in %s shows texts in %s in %s', (code, languages, shown) => {
  // Empty tables are enough, because only the keys are looked at.
  const tables = Object.fromEntries(languages.map(language => [language, {}]));
  expect(languageWithTexts(code, tables)).toBe(shown);
});
