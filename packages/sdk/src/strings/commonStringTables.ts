import { ar } from './common/ar';
import { cs } from './common/cs';
import { de } from './common/de';
import { en } from './common/en';
import { hu } from './common/hu';
import { pl } from './common/pl';
import { sk } from './common/sk';
import { zhHans } from './common/zh-Hans';

/** Texts of the SDK and the UI kit. */
export const commonStringTables = {
  ar: () => ar,
  cs: () => cs,
  de: () => de,
  en: () => en,
  hu: () => hu,
  pl: () => pl,
  sk: () => sk,
  'zh-Hans': () => zhHans,
};
