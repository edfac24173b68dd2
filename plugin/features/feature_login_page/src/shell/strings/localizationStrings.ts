import { localizedStringSet } from '@norvane/sdk/src/strings/LocalizedStringSet';
import { ar } from './ar';
import { cs } from './cs';
import { de } from './de';
import { en } from './en';
import { es } from './es';
import { esLA } from './es-LA';
import { fr } from './fr';
import { hu } from './hu';
import { it } from './it';
import { lt } from './lt';
import { lv } from './lv';
import { nl } from './nl';
import { pl } from './pl';
import { pt } from './pt';
import { ru } from './ru';
import { sk } from './sk';
import { uk } from './uk';
import { zhHans } from './zh-Hans';

export const loginStringTables = {
  ar: () => ar,
  cs: () => cs,
  de: () => de,
  en: () => en,
  es: () => es,
  'es-LA': () => esLA,
  fr: () => fr,
  hu: () => hu,
  it: () => it,
  lt: () => lt,
  lv: () => lv,
  nl: () => nl,
  pl: () => pl,
  pt: () => pt,
  ru: () => ru,
  sk: () => sk,
  uk: () => uk,
  'zh-Hans': () => zhHans,
};

/** The texts of the sign-in pages. Components read them through `useTexts`. */
export const localizationStrings = localizedStringSet(loginStringTables);
