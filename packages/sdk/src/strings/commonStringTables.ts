import { ar } from './common/ar';
import { de } from './common/de';
import { en } from './common/en';
import { es } from './common/es';
import { esLA } from './common/es-LA';
import { fr } from './common/fr';
import { it } from './common/it';
import { lt } from './common/lt';
import { lv } from './common/lv';
import { nl } from './common/nl';
import { pt } from './common/pt';
import { ru } from './common/ru';
import { uk } from './common/uk';
import { zhHans } from './common/zh-Hans';

/** Texts of the SDK and the UI kit. */
export const commonStringTables = {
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
