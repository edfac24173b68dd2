import { expect, test } from 'vitest';
import { getCompatibleUrl } from './getCompatibleUrl';

test.each([
  ['de', ['en', 'de'], 'de'],
  ['zh-Hant', ['zh-Hans', 'en'], 'en'],
  ['de', ['zh-Hans', 'en'], 'en'],
  ['de', ['fr', 'zh-Hans'], 'zh-Hans'],
  ['de', ['fr'], 'fr'],
  ['de', [], ''],
])('whoever reads %s gets, of the documents in [%s], that in "%s"', (language, written, read) => {
  const addresses = { it: '', ...Object.fromEntries(written.map(code => [code, code])) };
  expect(getCompatibleUrl(addresses, language)).toBe(read);
});
