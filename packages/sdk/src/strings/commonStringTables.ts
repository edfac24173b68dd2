/*
 * Maps language codes to the tables of common texts. `languageWithTexts` looks for a phone's code
 * among these keys, so they decide which languages the plug-in can show. The tables are imported
 * up front, and the functions merely return them, in the form that `localizedStringSet` expects. A
 * language added here also affects other sets, because `tableFaults` compares their languages with
 * these.
 */
import { ar } from './common/ar';
import { cs } from './common/cs';
import { da } from './common/da';
import { de } from './common/de';
import { en } from './common/en';
import { es } from './common/es';
import { esLA } from './common/es-LA';
import { et } from './common/et';
import { fi } from './common/fi';
import { fr } from './common/fr';
import { he } from './common/he';
import { hu } from './common/hu';
import { id } from './common/id';
import { it } from './common/it';
import { ja } from './common/ja';
import { ko } from './common/ko';
import { lt } from './common/lt';
import { lv } from './common/lv';
import { ms } from './common/ms';
import { nb } from './common/nb';
import { nl } from './common/nl';
import { pl } from './common/pl';
import { pt } from './common/pt';
import { ro } from './common/ro';
import { ru } from './common/ru';
import { sk } from './common/sk';
import { sv } from './common/sv';
import { th } from './common/th';
import { tr } from './common/tr';
import { uk } from './common/uk';
import { vi } from './common/vi';
import { zhHans } from './common/zh-Hans';
import { zhHant } from './common/zh-Hant';
import { zhHK } from './common/zh-HK';

/** Texts of the SDK and the UI kit. */
export const commonStringTables = {
  ar: () => ar,
  cs: () => cs,
  da: () => da,
  de: () => de,
  // English fills the gaps of other tables, and is shown when a phone's code leads to no key here.
  en: () => en,
  es: () => es,
  'es-LA': () => esLA,
  et: () => et,
  fi: () => fi,
  fr: () => fr,
  // Phones may report "iw-IL": the region is dropped, and the alias for "iw" leads to this key.
  he: () => he,
  hu: () => hu,
  id: () => id,
  it: () => it,
  ja: () => ja,
  ko: () => ko,
  lt: () => lt,
  lv: () => lv,
  ms: () => ms,
  nb: () => nb,
  nl: () => nl,
  // Serves "pt-BR" and "pt-PT" alike, as neither has a key of its own.
  pl: () => pl,
  pt: () => pt,
  ro: () => ro,
  ru: () => ru,
  sk: () => sk,
  sv: () => sv,
  th: () => th,
  tr: () => tr,
  uk: () => uk,
  vi: () => vi,
  'zh-Hans': () => zhHans,
  'zh-Hant': () => zhHant,
  'zh-HK': () => zhHK,
};
