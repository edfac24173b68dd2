import { createStore, type StoreApi } from 'zustand/vanilla';
import { languageWithTexts } from './languageWithTexts';
import { useLanguageStore } from './useLanguageStore';

type StringTable = Readonly<Record<string, string>>;

/**
 * Texts by key for each language code. The zh-Hans table names every key of the set. A table that a module of its own
 * exports by name is loaded only when its language is chosen.
 */
export type StringTables<Key extends string> = Readonly<Record<string, () => StringTable>> & {
  readonly 'zh-Hans': () => Readonly<Record<Key, string>>;
  readonly en: () => StringTable;
};

/** The same without Chinese texts. Then English names every key, and Chinese users read it. */
type TablesWithoutChinese<Key extends string> = Readonly<Record<string, () => StringTable>> & {
  readonly en: () => Readonly<Record<Key, string>>;
};

export type Texts<Key extends string> = Readonly<Record<Key, string>>;

/** The texts of one language, each a property named by its key. Components read them through `useTexts`. */
export type LocalizedStringSet<Key extends string> = Texts<Key> & {
  /** The code of the table that is read. */
  readonly language: string;
  setLanguage(code: string): void;
  /** The same texts as a record of their own for each language. */
  readonly store: StoreApi<Texts<Key>>;
};

/** A set that follows the language of the interface. */
export function localizedStringSet<Key extends string>(tables: StringTables<Key>): LocalizedStringSet<Key>;
export function localizedStringSet<Key extends string>(
  tables: TablesWithoutChinese<Key>,
): LocalizedStringSet<Key>;
export function localizedStringSet<Key extends string>(given: TablesWithoutChinese<Key>) {
  const tables: StringTables<Key> = { 'zh-Hans': given.en, ...given };
  const language = languageWithTexts(useLanguageStore.getState().language, tables);
  const texts = joinedTexts(language, tables);
  const store = createStore(() => texts);
  const set = {
    ...texts,
    language,
    store,
    setLanguage(code: string) {
      const next = languageWithTexts(code, tables);
      if (next === set.language) return;
      const nextTexts = joinedTexts(next, tables);
      Object.assign(set, nextTexts, { language: next });
      store.setState(nextTexts, true);
    },
  };
  // Before any component hears of the change, so that whoever renders for it reads the new texts.
  useLanguageStore.subscribe(state => set.setLanguage(state.language));
  return set;
}

/** What a language lacks is read in English, and what English lacks in simplified Chinese. */
function joinedTexts<Key extends string>(language: string, tables: StringTables<Key>): Texts<Key> {
  const own = tables[language]?.() ?? {};
  const english = tables.en();
  return Object.fromEntries(
    Object.entries<string>(tables['zh-Hans']()).map(([key, last]) => [
      key,
      [own[key], english[key]].find(isTranslated) ?? last,
    ]),
  ) as Record<Key, string>;
}

/** Translators mark what is still to do with "###". */
const isTranslated = (text: string | undefined) => Boolean(text) && !text?.includes('###');
