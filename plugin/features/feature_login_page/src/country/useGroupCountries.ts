/*
 * Turns the stored countries and the selected region into the sections of the country list, and
 * follows changes in both stores.
 */
import { useMemo } from 'react';
import { localizationStrings } from '../shell/strings/localizationStrings';
import { useLoginAppStore } from '../shell/useLoginAppStore';
import { type CountrySection, groupCountries } from './groupCountries';
import { useCountryListStore } from './useCountryListStore';

/** The selected country first, then all of them by their initials. */
export function useGroupCountries(): CountrySection[] {
  const allCountries = useCountryListStore(store => store.allCountries);
  const language = useLoginAppStore(store => store.language);
  const region = useLoginAppStore(store => store.region);
  // Grouping is repeated only for a new list or language. Choosing a country just rebuilds the
  // short first section below.
  const groups = useMemo(
    () => groupCountries(allCountries, language, localizationStrings.all_country),
    [allCountries, language],
  );
  return useMemo(
    () => [{ title: localizationStrings.current_country, data: region ? [region] : [] }, ...groups],
    [groups, region],
  );
}
