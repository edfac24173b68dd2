import { createStore, type StoreApi } from 'zustand/vanilla';
import { languageWithTexts } from './languageWithTexts';
import { useLanguageStore } from './useLanguageStore';

/** The compiler refuses a key that only this table has, because it is misspelt. */
type StringTable<Key extends string> = { readonly [Name in Key]?: string };

/**
 * The texts of each language by key. The zh-Hans table has every key of the set. A table in a module of its own is
 * loaded when its language is chosen.
 */
export type StringTables<Key extends string> = Readonly<Record<string, () => StringTable<Key>>> & {
  readonly 'zh-Hans': () => Readonly<Record<Key, string>>;
  readonly en: () => StringTable<Key>;
};

/** Tables without Chinese texts: the English one has every key, and Chinese users get English. */
type TablesWithoutChinese<Key extends string> = Readonly<Record<string, () => StringTable<Key>>> & {
  readonly en: () => Readonly<Record<Key, string>>;
};

export type Texts<Key extends string> = Readonly<Record<Key, string>>;

/**
 * The texts in the current language, as properties. Components have to read them through `useTexts`, which renders them
 * again when the language changes.
 */
export type LocalizedStringSet<Key extends string> = Texts<Key> & {
  /** The language of the texts, which can be another one than the phone's. */
  readonly language: string;
  setLanguage(code: string): void;
  /** The same texts as a plain record, which is replaced when the language changes. */
  readonly store: StoreApi<Texts<Key>>;
};

/** Makes a set of texts that follows the phone app's language. */
export function localizedStringSet<Key extends string>(tables: StringTables<Key>): LocalizedStringSet<Key>;
export function localizedStringSet<Key extends string>(
  tables: TablesWithoutChinese<Key>,
): LocalizedStringSet<Key>;
export function localizedStringSet<Key extends string>(given: Omit<StringTables<Key>, 'zh-Hans'>) {
  const tables = { 'zh-Hans': given.en, ...given } as StringTables<Key>;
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
  // Subscribes before any component can, so that a component that renders for the change already gets the new texts.
  useLanguageStore.subscribe(state => set.setLanguage(state.language));
  return set;
}

/** Missing texts are taken from English, and texts that English lacks from simplified Chinese. */
function joinedTexts<Key extends string>(language: string, tables: StringTables<Key>): Texts<Key> {
  const own: Partial<Record<string, string>> = tables[language]?.() ?? {};
  const english: Partial<Record<string, string>> = tables.en();
  return Object.fromEntries(
    Object.entries<string>(tables['zh-Hans']()).map(([key, last]) => [
      key,
      [own[key], english[key]].find(isTranslated) ?? last,
    ]),
  ) as Record<Key, string>;
}

/** "###" marks a text that is still to be translated. */
const isTranslated = (text: string | undefined) => Boolean(text) && !text?.includes('###');
