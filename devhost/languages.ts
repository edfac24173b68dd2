import type { System } from './parameters';

/** What the phone can be set to, with the code by which Android reports it: with a region, and some by former names. */
const onAndroid: Record<string, string> = {
  ...{ en: 'en-US', 'zh-Hans': 'zh-Hans-CN', 'zh-Hant': 'zh-Hant-TW', 'zh-HK': 'zh-HK', 'zh-TW': 'zh-TW' },
  ...{ ar: 'ar-AE', cs: 'cs-CZ', da: 'da-DK', de: 'de-DE', es: 'es-ES', 'es-LA': 'es-US', et: 'et' },
  ...{ fi: 'fi-FI', fr: 'fr-FR', he: 'iw-IL', hu: 'hu-HU', id: 'in-ID', it: 'it-IT', ja: 'ja-JP' },
  ...{ ko: 'ko-KR', lt: 'lt', lv: 'lv', ms: 'ms-MY', nb: 'nb-NO', nl: 'nl-NL', pl: 'pl-PL', pt: 'pt-PT' },
  ...{ ro: 'ro-RO', ru: 'ru-RU', sk: 'sk-SK', sv: 'sv-SE', th: 'th-TH', tr: 'tr-TR' },
  ...{ uk: 'uk-UA', vi: 'vi-VN' },
};

export const languages = Object.keys(onAndroid);

/** The code by which a phone of that system reports the language. */
export const reportedCode = (language: string, system: System): string =>
  (system === 'android' && onAndroid[language]) || language;
