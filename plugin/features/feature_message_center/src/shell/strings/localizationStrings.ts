import { localizedStringSet } from '@norvane/sdk/src/strings/LocalizedStringSet';
import { ar } from './ar';
import { de } from './de';
import { en } from './en';
import { es } from './es';
import { esLA } from './es-LA';
import { fr } from './fr';
import { it } from './it';
import { lt } from './lt';
import { lv } from './lv';
import { nl } from './nl';
import { pt } from './pt';
import { ru } from './ru';
import { uk } from './uk';
import { zhHans } from './zh-Hans';

export const messageStringTables = {
  ar: () => ar,
  de: () => de,
  en: () => en,
  es: () => es,
  'es-LA': () => esLA,
  fr: () => fr,
  it: () => it,
  lt: () => lt,
  lv: () => lv,
  nl: () => nl,
  pt: () => pt,
  ru: () => ru,
  uk: () => uk,
  'zh-Hans': () => zhHans,
};

/** The texts of the message center. Components read them through `useTexts`. */
export const localizationStrings = localizedStringSet(messageStringTables);
