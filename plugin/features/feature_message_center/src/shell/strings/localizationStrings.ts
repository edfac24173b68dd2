import { localizedStringSet } from '@norvane/sdk/src/strings/LocalizedStringSet';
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
import { ms } from './ms';
import { nb } from './nb';
import { pl } from './pl';
import { pt } from './pt';
import { ro } from './ro';
import { sk } from './sk';
import { sv } from './sv';
import { tr } from './tr';
import { zhHans } from './zh-Hans';

export const messageStringTables = {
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
  ms: () => ms,
  nb: () => nb,
  pl: () => pl,
  pt: () => pt,
  ro: () => ro,
  sk: () => sk,
  sv: () => sv,
  tr: () => tr,
  'zh-Hans': () => zhHans,
};

/** The texts of the message center. Components read them through `useTexts`. */
export const localizationStrings = localizedStringSet(messageStringTables);
