import { localizedStringSet } from '@norvane/sdk/src/strings/LocalizedStringSet';
import { ar } from './ar';
import { de } from './de';
import { en } from './en';
import { es } from './es';
import { esLA } from './es-LA';
import { fr } from './fr';
import { it } from './it';
import { ja } from './ja';
import { ko } from './ko';
import { pt } from './pt';
import { th } from './th';
import { vi } from './vi';
import { zhHans } from './zh-Hans';
import { zhHant } from './zh-Hant';

export const messageStringTables = {
  ar: () => ar,
  de: () => de,
  en: () => en,
  es: () => es,
  'es-LA': () => esLA,
  fr: () => fr,
  it: () => it,
  ja: () => ja,
  ko: () => ko,
  pt: () => pt,
  th: () => th,
  vi: () => vi,
  'zh-Hans': () => zhHans,
  'zh-Hant': () => zhHant,
};

/** The texts of the message center. Components read them through `useTexts`. */
export const localizationStrings = localizedStringSet(messageStringTables);
