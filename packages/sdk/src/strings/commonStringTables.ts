import { ar } from './common/ar';
import { cs } from './common/cs';
import { de } from './common/de';
import { en } from './common/en';
import { es } from './common/es';
import { esLA } from './common/es-LA';
import { fr } from './common/fr';
import { hu } from './common/hu';
import { it } from './common/it';
import { lt } from './common/lt';
import { lv } from './common/lv';
import { nl } from './common/nl';
import { pl } from './common/pl';
import { pt } from './common/pt';
import { ru } from './common/ru';
import { sk } from './common/sk';
import { uk } from './common/uk';
import { zhHans } from './common/zh-Hans';

/** Texts of the SDK and the UI kit. */
export const commonStringTables = {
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
