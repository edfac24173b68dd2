import { withoutNulls } from '../../text/withoutNulls';
import type { Country, CountryListDocument } from './CountryListDocument';

/** Reads a country list. Undefined when any country lacks something that a sign-in needs: another list is then used. */
export function countryListIn(answer: unknown): CountryListDocument | undefined {
  const { countries, i18n }: Partial<CountryListDocument> = Object(withoutNulls(answer));
  if (!Array.isArray(countries) || countries.length === 0 || !countries.every(isCountry)) return undefined;
  const translations = (Array.isArray(i18n) ? i18n : []).filter(({ names }) => Array.isArray(names));
  return { countries, i18n: translations };
}

const shape: Record<keyof Country, 'string' | 'boolean'> = {
  abbr: 'string',
  code: 'string',
  region: 'string',
  mobileCodeAuthEnabled: 'boolean',
  mobilePwdAuthEnabled: 'boolean',
  emailCodeAuthEnabled: 'boolean',
  emailPwdAuthEnabled: 'boolean',
};

const isCountry = (entry: Partial<Country>) =>
  Object.entries(shape).every(([field, type]) => typeof entry[field as keyof Country] === type);
