import type { LocalizedCountry } from '@norvane/sdk/src/region/LocalizedCountry';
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
      filteredCountries: text
        ? get().allCountries.filter(({ code, name }) => code.includes(text) || name?.includes(text))
        : [],
    }),
  setAllCountries: allCountries =>
    set(({ filteredCountries }) => ({
      allCountries,
      // The search results stay, with the names from the new list.
      filteredCountries: filteredCountries.map(
        found => allCountries.find(({ abbr }) => abbr === found.abbr) ?? found,
      ),
    })),
}));
