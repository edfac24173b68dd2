import { getAccountRepository } from '@norvane/sdk/src/composition/getAccountRepository';
import { getRegionRepository } from '@norvane/sdk/src/composition/getRegionRepository';
import { attempt } from '@norvane/sdk/src/log/attempt';
import { isHarmony } from '@norvane/sdk/src/platform/platform';
import { isTaiWan } from '@norvane/sdk/src/region/isChina';
import type { LocalizedCountry } from '@norvane/sdk/src/region/LocalizedCountry';
import { useCountryListStore } from '../country/useCountryListStore';
import { useLoginStore } from '../shell/useLoginStore';

let latestRun = 0;

/**
 * Fills the sign-in page for a language: at once with what is on board, then with the country and the user of the last
 * sign-in, then with what the server knows of countries. At each change of the language this runs again; what an older
 * run still finds out is dropped.
 */
export async function initMainPageInfo(language: string): Promise<void> {
  latestRun += 1;
  const run = latestRun;
  const regions = getRegionRepository();
  const { countryChosen, countryCorrected, updateLastLoginInfo } = useLoginStore.getState();
  const atHand = regions.getCountriesAtHand(language);
  offer(atHand.countries);
  if (!useLoginStore.getState().region) countryChosen(atHand.country);

  const shown = useLoginStore.getState();
  const [abbr, lastLogin] = await Promise.all([
    isHarmony() ? 'CN' : regions.getDefaultRegion(),
    attempt('initMainPageInfo', getAccountRepository().getLastLoginInfo()),
  ]);
  if (run !== latestRun) return;
  // What the user has chosen or typed meanwhile stands.
  if (useLoginStore.getState() === shown) {
    countryChosen(regions.getCountriesAtHand(language, abbr).country);
    if (lastLogin) updateLastLoginInfo(lastLogin);
  }

  const countries = await regions.getCountryListByLanguage(language);
  if (run !== latestRun) return;
  offer(countries);
  const { region } = useLoginStore.getState();
  const known = countries.find(country => country.abbr === region?.abbr);
  if (known) countryCorrected(known);
}

/** The countries to choose from. */
const offer = (countries: LocalizedCountry[]) =>
  useCountryListStore.getState().setAllCountries(countries.filter(({ abbr }) => !isTaiWan(abbr)));
