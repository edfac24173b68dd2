import { commonStringTables } from '../commonStringTables';
import { isRTLLanguage } from '../isRTLLanguage';
import type { StringTables } from '../LocalizedStringSet';

/** Japanese texts have a percent sign of their own. */
const placeholders = (text: string) =>
  (text.replaceAll('％', '%').match(/%[@i]|\{\d+\}|[%{}]/g) ?? []).sort().join(' ');

/**
 * The languages of the common texts decide which language is shown, and whether pages are mirrored. So each table has
 * to have the mirrored ones, and languages that the common texts lack are never shown.
 */
function languageFaults(tables: StringTables<string>): string[] {
  const unread = Object.keys(tables).filter(code => !Object.hasOwn(commonStringTables, code));
  const mirrored = Object.keys(commonStringTables).filter(
    language => isRTLLanguage({ language }) && !Object.hasOwn(tables, language),
  );
  return [
    ...unread.map(code => `${code}: never read, as the common texts lack it`),
    ...mirrored.map(code => `${code}: English from right to left`),
  ];
}

/** Lists the faults in a set of texts: unknown languages and keys, and placeholders that are missing or too many. */
export function tableFaults(tables: StringTables<string>): string[] {
  const master = tables['zh-Hans']();
  const textFaults = Object.entries(tables).flatMap(([code, table]) =>
    Object.entries(table()).flatMap(([key, text]) => {
      const reference = master[key];
      if (reference === undefined) return [`${code} ${key}: unknown key`];
      if (!text || text.includes('###') || placeholders(text) === placeholders(reference)) return [];
      return [`${code} ${key}: ${text}`];
    }),
  );
  return [...languageFaults(tables), ...textFaults];
}
