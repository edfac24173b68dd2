import type { CountryListDocument, CountryName, CountryNames } from './CountryListDocument';
import { countries } from './countries';
import { namesByLanguage } from './names';
import pinyin from './pinyin.json';

/** Comparable with the versions that the account API reports. */
export const InbuiltCountryListVersion = { v: 1 };

/** The countries that are built into the plug-in, for when there is no network. */
export const InbuiltCountryList: CountryListDocument = {
  countries,
  i18n: Object.entries(namesByLanguage).map(([lang, lines]) => countryNames(lang, lines)),
};

/** Only one language is needed at a time, so the names are parsed on first use. */
function countryNames(lang: string, lines: string): CountryNames {
  const spellings: Record<string, string> = lang === 'zh-Hans' ? pinyin : {};
  let names: CountryName[] | undefined;
  return {
    lang,
    get names() {
      names ??= lines
        .trim()
        .split('\n')
        .map(line => {
          const [abbr, name] = [line.slice(0, 2), line.slice(3)];
          const spell = spellings[abbr];
          return spell ? { abbr, name, spell } : { abbr, name };
        });
      return names;
    },
  };
}
