import type { LocalizedCountry } from '@norvane/sdk/src/region/LocalizedCountry';

export interface CountrySection {
  title: string;
  data: LocalizedCountry[];
}

/**
 * Compares names in the alphabetical order of this language. Engines without `Intl` only know that of the phone's
 * language.
 */
const alphabet = (language: string): ((one: string, other: string) => number) =>
  globalThis.Intl ? new globalThis.Intl.Collator(language).compare : (one, other) => one.localeCompare(other);

/**
 * Groups the countries by initial letter. In English, that of the name counts; in all other languages, that of the
 * Latin spelling, which only Chinese names have. Countries without an initial from A to Z come first, under the title
 * `rest`.
 */
export function groupCountries(countries: LocalizedCountry[], language: string, rest: string) {
  const groups = new Map<string, LocalizedCountry[]>();
  for (const country of countries) {
    const initial = (language === 'en' ? country.name : country.spell)?.charAt(0).toUpperCase() ?? '';
    const title = /^[A-Z]$/.test(initial) ? initial : rest;
    const group = groups.get(title);
    if (group) group.push(country);
    else groups.set(title, [country]);
  }
  const compare = alphabet(language);
  const byName = (one: LocalizedCountry, other: LocalizedCountry) =>
    compare(one.name ?? '', other.name ?? '');
  return [...groups]
    .sort(([one], [other]) => Number(other === rest) - Number(one === rest) || one.localeCompare(other))
    .map(([title, data]): CountrySection => ({ title, data: data.sort(byName) }));
}
