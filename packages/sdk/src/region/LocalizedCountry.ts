import type { Country, CountryListDocument, CountryName } from './countries/CountryListDocument';
import { InbuiltCountryList } from './countries/InbuiltCountryList';
import { isTaiWan } from './isChina';

/** Where nothing better is known. */
export const fallbackRegion = 'US';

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

/** All countries of a list, in its order. */
export function localizedCountries(document: CountryListDocument, language: string): LocalizedCountry[] {
  const names = countryNames(document, language);
  return document.countries.map(country => ({ ...country, ...names.get(country.abbr) }));
}

/** One country of a list, or the United States where the list lacks it. */
export function localizedCountry(
  document: CountryListDocument,
  abbr: string,
  language: string,
): LocalizedCountry {
  if (isTaiWan(abbr)) return taiwan;
  const names = countryNames(document, language);
  return {
    ...countryWhere(document, country => country.abbr === abbr),
    ...(names.get(abbr) ?? names.get(fallbackRegion)),
  };
}

export function countryWhere({ countries }: CountryListDocument, matches: (country: Country) => boolean) {
  const country =
    countries.find(matches) ??
    [...countries, ...InbuiltCountryList.countries].find(({ abbr }) => abbr === fallbackRegion);
  if (!country) throw new Error(`No country list has ${fallbackRegion}`);
  return country;
}
