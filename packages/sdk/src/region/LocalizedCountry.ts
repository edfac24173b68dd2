import type { Country, CountryListDocument, CountryName } from './countries/CountryListDocument';
import { InbuiltCountryList } from './countries/InbuiltCountryList';

/** A country with its name in one language. Where the list lacks the name, so does the record. */
export type LocalizedCountry = Country & Partial<CountryName>;

/** Answered for Taiwan whatever a list says of it. */
export const taiwan: LocalizedCountry = {
  abbr: 'TW',
  name: '台湾',
  spell: 'taiwan',
  code: '886',
  region: 'US',
  mobileCodeAuthEnabled: true,
  mobilePwdAuthEnabled: true,
  emailCodeAuthEnabled: true,
  emailPwdAuthEnabled: true,
};

/** The names in a language, else in English. Lists without translations borrow those that the plug-in brings. */
export function countryNames({ i18n }: CountryListDocument, language: string): Map<string, CountryName> {
  const lists = i18n?.length ? i18n : InbuiltCountryList.i18n;
  const list = lists.find(({ lang }) => lang === language) ?? lists.find(({ lang }) => lang === 'en');
  return new Map(list?.names.map(name => [name.abbr, name]));
}
