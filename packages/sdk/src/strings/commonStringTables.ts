import { ar } from './common/ar';
import { de } from './common/de';
import { en } from './common/en';
import { es } from './common/es';
import { esLA } from './common/es-LA';
import { fr } from './common/fr';
import { he } from './common/he';
import { id } from './common/id';
import { it } from './common/it';
import { ms } from './common/ms';
import { pt } from './common/pt';
import { ro } from './common/ro';
import { tr } from './common/tr';
import { zhHans } from './common/zh-Hans';

/** Texts of the SDK and the UI kit. */
export const commonStringTables = {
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
