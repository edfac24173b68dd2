import type { StringTables } from '../LocalizedStringSet';

const placeholders = (text: string) => (text.match(/%[@i]|\{\d+\}|[%{}]/g) ?? []).sort().join(' ');

/** Texts that nobody can read because their key is unknown, and texts that lose or invent a placeholder. */
export function tableFaults(tables: StringTables<string>): string[] {
  const master = tables['zh-Hans']();
  return Object.entries(tables).flatMap(([code, table]) =>
    Object.entries(table()).flatMap(([key, text]) => {
      const reference = master[key];
      if (reference === undefined) return [`${code} ${key}: unknown key`];
      if (text.includes('###') || placeholders(text) === placeholders(reference)) return [];
      return [`${code} ${key}: ${text}`];
    }),
  );
}
