import { getRegionRepository } from '@norvane/sdk/src/composition/getRegionRepository';
import type { LocalizedCountry } from '@norvane/sdk/src/region/LocalizedCountry';
import { localizationStrings } from '../strings/localizationStrings';
import type { UserInfo } from './useInfoStore';

/** The user's country: as the profile names it, else that of the last sign-in, else the one with their dial code. */
export async function findCountry({
  country,
  countrycode,
}: Pick<UserInfo, 'country' | 'countrycode'>): Promise<LocalizedCountry | undefined> {
  const regions = getRegionRepository();
  const { language } = localizationStrings;
  const abbr = country ?? (await regions.getLastLoginRegion());
  if (abbr) return regions.getCountryByAbbrAndLanguage(abbr, language);
  return countrycode ? regions.getCountryByCodeAndLanguage(countrycode, language) : undefined;
}
