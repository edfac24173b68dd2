import type { System } from './parameters';

/** What the phone can be set to. */
export const languages = [
  ...['en', 'zh-Hans', 'zh-Hant', 'zh-HK', 'zh-TW', 'ar', 'cs', 'da', 'de', 'es', 'es-LA', 'et', 'fi', 'fr'],
  ...['he', 'hu', 'id', 'it', 'ja', 'ko', 'lt', 'lv', 'ms', 'nb', 'nl', 'pl', 'pt', 'ro', 'ru', 'sk', 'sv'],
  ...['th', 'tr', 'uk', 'vi'],
];

/** Where Android names another region than the usual one, none, or a language by its former code. */
const unusualOnAndroid: Record<string, string> = {
  ...{ ar: 'ar-AE', pt: 'pt-PT', 'es-LA': 'es-US' },
  ...{ et: 'et', lt: 'lt', lv: 'lv' },
  ...{ he: 'iw-IL', id: 'in-ID' },
};

/** The code by which a phone of that system reports the language: Android adds the region. */
export function reportedCode(language: string, system: System): string {
  if (system !== 'android') return language;
  const { region } = new Intl.Locale(language);
  return (
    unusualOnAndroid[language] ??
    (region ? language : `${language}-${new Intl.Locale(language).maximize().region}`)
  );
}
