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
  'zh-Hans': () => zhHans,
  'zh-Hant': () => zhHant,
};

export const loginStringTables = withCommonTexts(ownTables, {
  a11y_go_back: 'a11y_back',
  a11y_input_code: 'auth_input_verification_code',
  cancel: 'u_cancel',
  get_code: 'auth_get_code',
  resend_code: 'auth_reget_code',
});

/** The texts of the sign-in pages. Components read them through `useTexts`. */
export const localizationStrings = localizedStringSet(loginStringTables);

/**
 * Makes a `Wording` from the key of a text, for alerts, toasts and anything else that may be shown when the language
 * changes.
 */
export const say = wordingsOf(localizationStrings);
