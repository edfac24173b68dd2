import type { LocalizedCountry } from '@norvane/sdk/src/region/LocalizedCountry';

export interface CountrySection {
  title: string;
  data: LocalizedCountry[];
}

/** The alphabet of the language, whatever the phone is set to. Engines without `Intl` have that of the phone alone. */
const alphabet = (language: string): ((one: string, other: string) => number) =>
  globalThis.Intl ? new Intl.Collator(language).compare : (one, other) => one.localeCompare(other);

/**
 * A section for each initial. English sorts by the name, all other languages by its spelling in Latin letters, which
 * only Chinese names have; what has no initial from A to Z comes first, under `rest`.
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
