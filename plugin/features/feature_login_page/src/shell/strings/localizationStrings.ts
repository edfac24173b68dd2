import { localizedStringSet } from '@norvane/sdk/src/strings/LocalizedStringSet';
import { ar } from './ar';
import { cs } from './cs';
import { de } from './de';
import { en } from './en';
import { hu } from './hu';
import { pl } from './pl';
import { sk } from './sk';
import { zhHans } from './zh-Hans';

export const loginStringTables = {
  ar: () => ar,
  cs: () => cs,
  de: () => de,
  en: () => en,
  hu: () => hu,
  pl: () => pl,
  sk: () => sk,
  'zh-Hans': () => zhHans,
};

/** The texts of the sign-in pages. Components read them through `useTexts`. */
export const localizationStrings = localizedStringSet(loginStringTables);
