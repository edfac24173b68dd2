import type { CountryListDocument, CountryName, CountryNames } from './CountryListDocument';
import { countries } from './countries';
import { namesByLanguage } from './names';
import pinyin from './pinyin.json';

/** On the scale of the versions that the account API reports. */
export const InbuiltCountryListVersion = { v: 1 };

/** The countries that a plug-in knows without any network. */
export const InbuiltCountryList: CountryListDocument = {
  countries,
  i18n: Object.entries(namesByLanguage).map(([lang, lines]) => countryNames(lang, lines)),
};

/** One language is read out of many, so each list is made when it is asked for. */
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
