import type { CommonTexts } from './commonLocalizationStrings';
import { commonStringTables } from './commonStringTables';
import type { StringTables } from './LocalizedStringSet';

type CommonKey = keyof CommonTexts;

/**
 * Adds the common texts to the tables of a plug-in, so that its pages find all texts in one set. `otherNames` tells
 * which of them the plug-in also knows by a key of its own.
 */
export function withCommonTexts<Key extends string, Name extends string = never>(
  tables: StringTables<Key>,
  otherNames: Readonly<Record<Name, CommonKey>>,
): StringTables<Key | Name | CommonKey> {
  const common: Readonly<Record<string, () => Partial<CommonTexts>>> = commonStringTables;
  const names = Object.entries<CommonKey>(otherNames);
  const joined = Object.entries(tables).map(([language, ownTexts]) => [
    language,
    () => {
      const texts = common[language]?.();
      const renamed = names.map(([name, key]) => [name, texts?.[key]]);
      // This runs at each start. Spreading both tables into a new record would take V8 twenty times as long.
      return Object.assign({}, texts, Object.fromEntries(renamed), ownTexts());
    },
  ]);
  return Object.fromEntries(joined);
}
