import { languageWithTexts } from '../strings/languageWithTexts';
import type {
  Country,
  CountryListDocument,
  CountryName,
  CountryNames,
} from './countries/CountryListDocument';
import { InbuiltCountryList } from './countries/InbuiltCountryList';
import { isTaiWan, isTaiWanCode } from './isChina';

/** A country with its name in one language. The name is missing when the list doesn't have it. */
export type LocalizedCountry = Country & Partial<CountryName>;

/** The country for phones that don't tell where they are. */
export const fallbackRegion = 'US';

/** Always used for Taiwan, whatever a list says about it. */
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

const byLanguage = ({ i18n }: CountryListDocument): Record<string, CountryNames | undefined> =>
  Object.fromEntries(i18n.map(names => [names.lang, names]));

/**
 * The countries' names in a language. If the list lacks that language, the names built into the plug-in are used. These
 * may lack new countries, which then have the list's English names.
 */
function countryNames(document: CountryListDocument, language: string): CountryName[] {
  const own = byLanguage(document);
  const all = { ...byLanguage(InbuiltCountryList), ...own };
  const spoken = languageWithTexts(language, all);
  const english = own[spoken] ? undefined : own.en;
  return [english, all[spoken]].flatMap(list => list?.names ?? []);
}

export function localizedCountries(document: CountryListDocument, language: string): LocalizedCountry[] {
  const names = new Map(countryNames(document, language).map(name => [name.abbr, name]));
  return document.countries.map(country => ({ ...country, ...names.get(country.abbr) }));
}

export function countryByAbbr(
  document: CountryListDocument,
  abbr: string,
  language: string,
): LocalizedCountry {
  if (isTaiWan(abbr)) return taiwan;
  return named(document, country => country.abbr === abbr, language);
}

/** When several countries share a dial code, this is the first of them. */
export function countryByCode(
  document: CountryListDocument,
  code: string,
  language: string,
): LocalizedCountry {
  if (isTaiWanCode(code)) return taiwan;
  return named(document, country => country.code === code, language);
}

function named(
  document: CountryListDocument,
  matches: (country: Country) => boolean,
  language: string,
): LocalizedCountry {
  const country = countryWhere(document, matches);
  return { ...country, ...countryNames(document, language).findLast(({ abbr }) => abbr === country.abbr) };
}

function countryWhere(document: CountryListDocument, matches: (country: Country) => boolean): Country {
  const isFallback = ({ abbr }: Country) => abbr === fallbackRegion;
  const country = document.countries.find(matches) ?? document.countries.find(isFallback);
  return country ?? countryWhere(InbuiltCountryList, isFallback);
}
