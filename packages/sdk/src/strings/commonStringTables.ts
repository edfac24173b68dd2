import { ar } from './common/ar';
import { de } from './common/de';
import { en } from './common/en';
import { es } from './common/es';
import { esLA } from './common/es-LA';
import { fr } from './common/fr';
import { it } from './common/it';
import { ja } from './common/ja';
import { ko } from './common/ko';
import { pt } from './common/pt';
import { th } from './common/th';
import { vi } from './common/vi';
import { zhHans } from './common/zh-Hans';
import { zhHant } from './common/zh-Hant';

/** Texts of the SDK and the UI kit. */
export const commonStringTables = {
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
  'zh-HK': () => zhHant,
  'zh-Hans': () => zhHans,
  'zh-Hant': () => zhHant,
};
