/** Where cutting a code short would miss its texts. Android still has the former codes of Hebrew and Indonesian. */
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

/** The language to read for a code of the phone: "iw-IL" is Hebrew, and what has no texts is read in English. */
export function languageWithTexts(code: string, tables: object): string {
  if (Object.hasOwn(tables, code)) return code;
  const next = aliases.get(code) ?? code.split('-').slice(0, -1).join('-');
  return next ? languageWithTexts(next, tables) : 'en';
}
