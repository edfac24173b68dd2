import { LocalizationModule } from '../host/LocalizationModule';
import { isRTLLanguage } from './isRTLLanguage';

type StringTable = Readonly<Record<string, string>>;

/**
 * Texts by key for each language code. The zh-Hans table names every key of the set. A table that a module of its own
 * exports by name is loaded only when its language is chosen.
 */
export type StringTables<Key extends string> = Readonly<Record<string, () => StringTable>> & {
  readonly 'zh-Hans': () => Readonly<Record<Key, string>>;
  readonly en: () => StringTable;
};

/** The texts of one language, each a property named by its key. */
export type LocalizedStringSet<Key extends string> = Readonly<Record<Key, string>> & {
  /** The code of the table that is read. */
  readonly language: string;
  setLanguage(code: string): void;
};

/** Starts in the language of the interface. */
export function localizedStringSet<Key extends string>(tables: StringTables<Key>): LocalizedStringSet<Key> {
  const set = {
    language: '',
    setLanguage(code: string) {
      const language = closestLanguage(code, tables);
      if (language !== set.language) Object.assign(set, joinedTexts(language, tables), { language });
    },
  };
  set.setLanguage(LocalizationModule?.language ?? 'zh-Hans');
  return set as LocalizedStringSet<Key>;
}

/** "fr-FR" reads French, and a code without any fitting table English. */
function closestLanguage(code: string, tables: StringTables<string>): string {
  if (Object.hasOwn(tables, code)) return code;
  if (code === 'zh') return 'zh-Hans';
  const shorter = code.split('-').slice(0, -1).join('-');
  return shorter && !isRTLLanguage({ language: shorter }) ? closestLanguage(shorter, tables) : 'en';
}

/** What a language lacks is read in English, and what English lacks in simplified Chinese. */
function joinedTexts<Key extends string>(
  language: string,
  tables: StringTables<Key>,
): Record<string, string> {
  const own = tables[language]?.() ?? {};
  const english = tables.en();
  return Object.fromEntries(
    Object.entries<string>(tables['zh-Hans']()).map(([key, last]) => [
      key,
      [own[key], english[key]].find(isTranslated) ?? last,
    ]),
  );
}

/** Translators mark what is still to do with "###". */
const isTranslated = (text: string | undefined) => Boolean(text) && !text?.includes('###');
