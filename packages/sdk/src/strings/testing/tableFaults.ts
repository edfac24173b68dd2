import { commonStringTables } from '../commonStringTables';
import { isRTLLanguage } from '../isRTLLanguage';
import type { StringTables } from '../LocalizedStringSet';

/** Japanese has a percent sign of its own. */
const placeholders = (text: string) =>
  (text.replaceAll('％', '%').match(/%[@i]|\{\d+\}|[%{}]/g) ?? []).sort().join(' ');

/** The common texts decide which language is read, and from which side. */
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

/** Texts that nobody can read because their language or key is unknown, and texts that lose or invent a placeholder. */
export function tableFaults(tables: StringTables<string>): string[] {
  const master = tables['zh-Hans']();
  const textFaults = Object.entries(tables).flatMap(([code, table]) =>
    Object.entries(table()).flatMap(([key, text]) => {
      const reference = master[key];
      if (reference === undefined) return [`${code} ${key}: unknown key`];
      if (text.includes('###') || placeholders(text) === placeholders(reference)) return [];
      return [`${code} ${key}: ${text}`];
    }),
  );
  return [...languageFaults(tables), ...textFaults];
}
