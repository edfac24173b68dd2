import type { System } from './parameters';

/**
 * The languages of the phone, with the codes that Android reports for them. These have a region, and some are outdated.
 */
const onAndroid: Record<string, string> = {
  en: 'en-US',
  'zh-Hans': 'zh-Hans-CN',
  'zh-Hant': 'zh-Hant-TW',
  'zh-HK': 'zh-HK',
  'zh-TW': 'zh-TW',
  ar: 'ar-AE',
  cs: 'cs-CZ',
  da: 'da-DK',
  de: 'de-DE',
  es: 'es-ES',
  'es-LA': 'es-US',
  et: 'et',
  fi: 'fi-FI',
  fr: 'fr-FR',
  he: 'iw-IL',
  hu: 'hu-HU',
  id: 'in-ID',
  it: 'it-IT',
  ja: 'ja-JP',
  ko: 'ko-KR',
  lt: 'lt',
  lv: 'lv',
  ms: 'ms-MY',
  nb: 'nb-NO',
  nl: 'nl-NL',
  pl: 'pl-PL',
  pt: 'pt-PT',
  ro: 'ro-RO',
  ru: 'ru-RU',
  sk: 'sk-SK',
  sv: 'sv-SE',
  th: 'th-TH',
  tr: 'tr-TR',
  uk: 'uk-UA',
  vi: 'vi-VN',
};

export const languages = Object.keys(onAndroid);

/** The code that this system reports for a language. */
export const reportedCode = (language: string, system: System): string =>
  (system === 'android' && onAndroid[language]) || language;
