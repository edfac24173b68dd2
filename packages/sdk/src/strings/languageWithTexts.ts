/**
 * Codes whose texts can't be found by leaving out the last part. Android still reports the old codes of Hebrew and
 * Indonesian.
 */
const aliases = new Map([
  ['iw', 'he'],
  ['in', 'id'],
  ['es-US', 'es-LA'],
  ['es-419', 'es-LA'],
  ['zh', 'zh-Hans'],
  ['zh-HK', 'zh-Hant'],
  ['zh-MO', 'zh-Hant'],
  ['zh-TW', 'zh-Hant'],
]);

/** The language in which texts are shown for a code of the phone: Hebrew for "iw-IL", English if there are no texts. */
export function languageWithTexts(code: string, tables: object): string {
  const known = [code, aliases.get(code) ?? code].find(one => Object.hasOwn(tables, one));
  if (known) return known;
  const next = code.split('-').slice(0, -1).join('-');
  return next ? languageWithTexts(next, tables) : 'en';
}
