import { useLanguageStore } from '@norvane/sdk/src/strings/useLanguageStore';
import { useTexts } from '@norvane/sdk/src/strings/useTexts';
import { useMemo } from 'react';
import { useCountryListStore } from '../../country/useCountryListStore';
import { localizationStrings } from '../../shell/strings/localizationStrings';
import { useLoginStore } from '../../shell/useLoginStore';
import { type CountrySection, groupCountries } from './groupCountries';

/** The sections of the list: the selected country, and then all countries by initial letter. */
export function useGroupCountries(): CountrySection[] {
  const { all_country, current_country } = useTexts(localizationStrings);
  const language = useLanguageStore(store => store.language);
  const allCountries = useCountryListStore(store => store.allCountries);
  const region = useLoginStore(store => store.region);
  const groups = useMemo(
    () => groupCountries(allCountries, language, all_country),
    [allCountries, language, all_country],
  );
  return useMemo(
    () => [{ title: current_country, data: [region] }, ...groups],
    [current_country, region, groups],
  );
}
