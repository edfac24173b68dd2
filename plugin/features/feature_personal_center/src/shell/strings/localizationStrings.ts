import { localizedStringSet } from '@norvane/sdk/src/strings/LocalizedStringSet';
import { ar } from './ar';
import { de } from './de';
import { en } from './en';
import { es } from './es';
import { esLA } from './es-LA';
import { fr } from './fr';
import { he } from './he';
import { id } from './id';
import { it } from './it';
import { ms } from './ms';
import { pt } from './pt';
import { ro } from './ro';
import { tr } from './tr';
import { zhHans } from './zh-Hans';

export const personalCenterStringTables = {
  ar: () => ar,
  de: () => de,
  en: () => en,
  es: () => es,
  'es-LA': () => esLA,
  fr: () => fr,
  he: () => he,
  id: () => id,
  it: () => it,
  ms: () => ms,
  pt: () => pt,
  ro: () => ro,
  tr: () => tr,
  'zh-Hans': () => zhHans,
};

/** The texts of the personal center. Components read them through `useTexts`. */
export const localizationStrings = localizedStringSet(personalCenterStringTables);

export type TextKey = keyof typeof zhHans;
