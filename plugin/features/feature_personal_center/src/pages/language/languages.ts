import { QXAppSysModule } from '@norvane/sdk/src/host/QXAppSysModule';
import { isAndroid } from '@norvane/sdk/src/platform/platform';
import { commonStringTables } from '@norvane/sdk/src/strings/commonStringTables';
import { languageWithTexts } from '@norvane/sdk/src/strings/languageWithTexts';
import { useLanguageStore } from '@norvane/sdk/src/strings/useLanguageStore';

/** A language under its own name, and the code by which this system knows it. */
export interface Language {
  title: string;
  lang: string;
}

type Row = [title: string, code: string, android?: string];

const always: Row[] = [
  ['简体中文', 'zh-Hans', 'zh-Hans-CN'],
  ['繁體中文', 'zh-Hant', 'zh-Hant-TW'],
  ['English', 'en', 'en-US'],
  ['Deutsch', 'de', 'de-DE'],
  ['Français', 'fr', 'fr-FR'],
  ['Español', 'es', 'es-ES'],
  ['Italiano', 'it', 'it-IT'],
  ['한국어', 'ko', 'ko-KR'],
  ['日本語', 'ja', 'ja-JP'],
  ['Русский', 'ru', 'ru-RU'],
  ['עברית', 'he', 'iw-IL'],
  ['Українська', 'uk', 'uk-UA'],
  ['Tiếng Việt', 'vi', 'vi-VN'],
  ['ไทย', 'th', 'th-TH'],
  ['Română', 'ro', 'ro-RO'],
  ['Polski', 'pl', 'pl-PL'],
  ['Bahasa Indonesia', 'id', 'in-ID'],
  ['Português', 'pt', 'pt-PT'],
  ['Bahasa Melayu', 'ms', 'ms-MY'],
  ['Türkçe', 'tr', 'tr-TR'],
  ['Español (Latinoamérica)', 'es-LA', 'es-US'],
  ['عربي', 'ar', 'ar-AE'],
];

const since10035: Row[] = [
  ['Čeština', 'cs', 'cs-CZ'],
  ['Slovenčina', 'sk', 'sk-SK'],
  ['Magyar', 'hu', 'hu-HU'],
  ['Norsk', 'nb', 'nb-NO'],
  ['Svenska', 'sv', 'sv-SE'],
  ['Suomi', 'fi', 'fi-FI'],
  ['Nederlands', 'nl', 'nl-NL'],
  ['Dansk', 'da', 'da-DK'],
];

const since10044: Row[] = [
  ['Eesti', 'et'],
  ['Latviešu', 'lv'],
  ['Lietuvių', 'lt'],
];

/** The languages that a phone app of that age speaks. */
function languagesOf(apiLevel: number): Language[] {
  const rows = [
    ...always,
    ...(apiLevel >= 10035 ? since10035 : []),
    ...(apiLevel >= 10044 ? since10044 : []),
  ];
  return rows.map(([title, code, android = code]) => ({ title, lang: isAndroid() ? android : code }));
}

export const languages = languagesOf(QXAppSysModule?.apiLevel ?? 0);

/** The code of the language that the pages are shown in. */
export function codeOfShownLanguage(): string | undefined {
  const { language } = useLanguageStore.getState();
  return languages.find(({ lang }) => languageWithTexts(lang, commonStringTables) === language)?.lang;
}
