import type { LocalizedCountry } from '@norvane/sdk/src/region/LocalizedCountry';
import { create } from 'zustand';

interface CountryListState {
  filterText: string;
  allCountries: LocalizedCountry[];
  /** Those that match the search. */
  filteredCountries: LocalizedCountry[];
  filterCountryList(text: string): void;
  setAllCountries(allCountries: LocalizedCountry[]): void;
}

/** The countries to choose from, and the search among them, which outlives the page. */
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
      // What was found stays, under its new names.
      filteredCountries: filteredCountries.map(
        found => allCountries.find(({ abbr }) => abbr === found.abbr) ?? found,
      ),
    })),
}));
