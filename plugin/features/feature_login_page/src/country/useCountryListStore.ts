import type { LocalizedCountry } from '@norvane/sdk/src/region/LocalizedCountry';
import { plainDigits } from '@norvane/sdk/src/text/plainDigits';
import { create } from 'zustand';

interface CountryListState {
  filterText: string;
  allCountries: LocalizedCountry[];
  /** The countries that match the search. */
  filteredCountries: LocalizedCountry[];
  filterCountryList(text: string): void;
  setAllCountries(allCountries: LocalizedCountry[]): void;
}

/** The list of countries and the search in it. Both are kept when the page closes. */
export const useCountryListStore = create<CountryListState>()((set, get) => ({
  filterText: '',
  allCountries: [],
  filteredCountries: [],
  filterCountryList: text =>
    set({
      filterText: text,
      filteredCountries: get().allCountries.filter(country => isMatch(country, text)),
    }),
  setAllCountries: allCountries =>
    set(({ filterText, filteredCountries }) => {
      // These stay, because after a change of the language the text is still in the former one.
      const found = new Set(filteredCountries.map(({ abbr }) => abbr));
      return {
        allCountries,
        filteredCountries: allCountries.filter(
          country => found.has(country.abbr) || isMatch(country, filterText),
        ),
      };
    }),
}));

/** Keyboards put a blank after a word that they suggest. */
function isMatch({ code, name = '' }: LocalizedCountry, text: string): boolean {
  const wanted = text.trim();
  return wanted !== '' && (code.includes(plainDigits(wanted)) || hasPart(name, wanted));
}

/** Case counts for the first letter alone. Keyboards write "United k" and "Corée Du", as they think best. */
const hasPart = (name: string, part: string): boolean =>
  Array.from(name).some(
    (letter, at) => letter === part[0] && name.slice(at).toLowerCase().startsWith(part.toLowerCase()),
  );
