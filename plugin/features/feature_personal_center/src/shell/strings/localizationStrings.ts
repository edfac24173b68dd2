import { localizedStringSet } from '@norvane/sdk/src/strings/LocalizedStringSet';
import { de } from './de';
import { en } from './en';
import { zhHans } from './zh-Hans';

export const personalCenterStringTables = {
  de: () => de,
  en: () => en,
  'zh-Hans': () => zhHans,
};

/** The texts of the personal center. Components read them through `useTexts`. */
export const localizationStrings = localizedStringSet(personalCenterStringTables);
