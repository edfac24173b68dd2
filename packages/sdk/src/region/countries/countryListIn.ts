import { recordsIn } from '../../cloud/recordsIn';
import { withoutNulls } from '../../text/withoutNulls';
import type { Country, CountryListDocument, CountryName, CountryNames } from './CountryListDocument';

/** Reads a country list. Undefined when any country lacks something that a sign-in needs: another list is then used. */
export function countryListIn(answer: unknown): CountryListDocument | undefined {
  const { countries, i18n }: { countries?: unknown; i18n?: unknown } = Object(answer);
  const known = withoutNulls(countries) as CountryListDocument['countries'] | undefined;
  if (!Array.isArray(known) || known.length === 0 || !known.every(isCountry)) return undefined;
  return { countries: known, i18n: Array.isArray(i18n) ? i18n.filter(hasNames).map(readWhenAsked) : [] };
}

const hasNames = (entry: Partial<CountryNames> | null) => Array.isArray(entry?.names);

/** Only one of many languages is read at a start, so the others aren't processed. */
const readWhenAsked = ({ lang, names }: CountryNames): CountryNames => ({
  lang,
  get names() {
    return recordsIn<CountryName>(names)
      .filter(({ abbr, name }) => isText(abbr) && isText(name))
      .map(({ abbr, name, spell }) => (isText(spell) ? { abbr, name, spell } : { abbr, name }));
  },
});

const isText = (value: unknown) => typeof value === 'string';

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
