import { getAccountRepository } from '@norvane/sdk/src/composition/getAccountRepository';
import { getRegionRepository } from '@norvane/sdk/src/composition/getRegionRepository';
import { attempt } from '@norvane/sdk/src/log/attempt';
import { isHarmony } from '@norvane/sdk/src/platform/platform';
import { isTaiWan } from '@norvane/sdk/src/region/isChina';
import type { LocalizedCountry } from '@norvane/sdk/src/region/LocalizedCountry';
import { useLanguageStore } from '@norvane/sdk/src/strings/useLanguageStore';
import { shallow } from 'zustand/shallow';
import { useCountryListStore } from '../country/useCountryListStore';
import { useLoginStore } from '../shell/useLoginStore';

let latestRun = 0;
let started = Promise.resolve();

/**
 * Fills the sign-in page with the country and the user of the last sign-in. At each change of the language this runs
 * again; what an older run still finds out is dropped.
 */
export function initMainPageInfo(): void {
  latestRun += 1;
  started = startWhereUsual(useLanguageStore.getState().language, latestRun);
}

async function startWhereUsual(language: string, run: number): Promise<void> {
  const regions = getRegionRepository();
  const shown = useLoginStore.getState();
  const [abbr, lastLogin] = await Promise.all([
    isHarmony() ? 'CN' : regions.getDefaultRegion(),
    attempt('initMainPageInfo', getAccountRepository().getLastLoginInfo()),
  ]);
  // What the user has chosen or typed meanwhile stands.
  if (run !== latestRun || useLoginStore.getState() !== shown) return;
  const { country } = regions.getCountriesAtHand(language, abbr);
  if (!isShown(country)) shown.countryChosen(country);
  if (lastLogin) shown.updateLastLoginInfo(lastLogin);
}

/** Offers the countries at hand for a choice, and then what the server knows of countries. */
export async function initCountryList(language: string): Promise<void> {
  const run = latestRun;
  const regions = getRegionRepository();
  offer(regions.getCountriesAtHand(language).countries);
  const [countries] = await Promise.all([regions.getCountryListByLanguage(language), started]);
  if (run !== latestRun) return;
  offer(countries);
  const { region, countryCorrected } = useLoginStore.getState();
  const known = countries.find(({ abbr }) => abbr === region.abbr);
  if (known && !isShown(known)) countryCorrected(known);
}

/** Most answers confirm what the page shows: it isn't drawn again for them. */
const isShown = (country: LocalizedCountry) => shallow(country, useLoginStore.getState().region);

const offer = (countries: LocalizedCountry[]) =>
  useCountryListStore.getState().setAllCountries(countries.filter(({ abbr }) => !isTaiWan(abbr)));
