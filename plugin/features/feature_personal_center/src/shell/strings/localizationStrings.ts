import { localizedStringSet } from '@norvane/sdk/src/strings/LocalizedStringSet';
import { wordingsOf } from '@norvane/sdk/src/strings/Wording';
import { withCommonTexts } from '@norvane/sdk/src/strings/withCommonTexts';
import { ar } from './ar';
import { cs } from './cs';
import { da } from './da';
import { de } from './de';
import { en } from './en';
import { es } from './es';
import { esLA } from './es-LA';
import { et } from './et';
import { fi } from './fi';
import { fr } from './fr';
import { he } from './he';
import { hu } from './hu';
import { id } from './id';
import { it } from './it';
import { ja } from './ja';
import { ko } from './ko';
import { lt } from './lt';
import { lv } from './lv';
import { ms } from './ms';
import { nb } from './nb';
import { nl } from './nl';
import { pl } from './pl';
import { pt } from './pt';
import { ro } from './ro';
import { ru } from './ru';
import { sk } from './sk';
import { sv } from './sv';
import { th } from './th';
import { tr } from './tr';
import { uk } from './uk';
import { vi } from './vi';
import { zhHans } from './zh-Hans';
import { zhHant } from './zh-Hant';
import { zhHK } from './zh-HK';

const ownTables = {
  ar: () => ar,
  cs: () => cs,
  da: () => da,
  de: () => de,
  en: () => en,
  es: () => es,
  'es-LA': () => esLA,
  et: () => et,
  fi: () => fi,
  fr: () => fr,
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
  'zh-HK': () => zhHK,
  'zh-Hans': () => zhHans,
  'zh-Hant': () => zhHant,
};

export const personalCenterStringTables = withCommonTexts(ownTables, {
  a11y_clear: 'a11y_clear_input',
  u_input: 'input_placeholder',
  u_upgrade_waiting: 'u_please_wait',
});

/** The texts of the personal center. Components read them through `useTexts`. */
export const localizationStrings = localizedStringSet(personalCenterStringTables);

/** What an alert, a toast or anything else that stays is to say, by the key of its text. */
export const say = wordingsOf(localizationStrings);

export type TextKey = keyof ReturnType<(typeof personalCenterStringTables)['zh-Hans']>;
