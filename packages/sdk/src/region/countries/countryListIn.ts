import { withoutNulls } from '../../text/withoutNulls';
import type { CountryListDocument } from './CountryListDocument';

/** The list in an answer or a store; none when nobody could choose a country from it. */
export function countryListIn(answer: unknown): CountryListDocument | undefined {
  const { countries, i18n }: Partial<CountryListDocument> = Object(withoutNulls(answer));
  const usable = listOf(countries).filter(({ abbr, code }) => abbr && code);
  if (usable.length === 0) return undefined;
  return { countries: usable, i18n: listOf(i18n).filter(({ names }) => Array.isArray(names)) };
}

const listOf = <Entry>(value: Entry[] | undefined): Entry[] => (Array.isArray(value) ? value : []);
