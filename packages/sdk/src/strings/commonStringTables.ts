import ar from './common/ar.json';
import de from './common/de.json';
import en from './common/en.json';
import zhHans from './common/zh-Hans.json';

/** Texts of the SDK and the UI kit. */
export const commonStringTables = {
  ar: () => ar,
  de: () => de,
  en: () => en,
  'zh-Hans': () => zhHans,
};
