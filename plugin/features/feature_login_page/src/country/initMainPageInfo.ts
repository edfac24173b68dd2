import { getAccountRepository } from '@norvane/sdk/src/composition/getAccountRepository';
import { getFeatureStorage } from '@norvane/sdk/src/composition/getFeatureStorage';
import { getRegionRepository } from '@norvane/sdk/src/composition/getRegionRepository';
import { quick } from '@norvane/sdk/src/limits/limits';
import { withinLimit } from '@norvane/sdk/src/limits/withinLimit';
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
/** The page as start-up has left it: what differs from it is the user's doing. */
let left = useLoginStore.getState();

/**
 * Fills the sign-in page with the country and the user of the last sign-in. At each change of the language this runs
 * again; what an older run still finds out is dropped.
 */
export function initMainPageInfo(): void {
  latestRun += 1;
  const run = latestRun;
  // Another language brings the usual country back, but not when the phone has only now told the one that it has.
  const beginsAnew = useLanguageStore.getState().reports > 1;
  if (beginsAnew) left = useLoginStore.getState();
  started = startWhereUsual(run, beginsAnew);

  const awake = getFeatureStorage().whenAwake();
  const readAgain = () => startWhereUsual(run, false);
  withinLimit(awake, quick).catch(() => attempt('initMainPageInfo', awake.then(readAgain)));
}

async function startWhereUsual(run: number, beginsAnew: boolean): Promise<void> {
  const { language } = useLanguageStore.getState();
  const regions = getRegionRepository();
  const { countryChosen, countryCorrected, updateLastLoginInfo } = left;
  const lastLogin = attempt('initMainPageInfo', getAccountRepository().getLastLoginInfo());
  /** A country that the user has chosen meanwhile stands, and what is typed stays if it still signs in there. */
  async function startIn(abbr: string): Promise<void> {
    const account = await lastLogin;
    const page = useLoginStore.getState();
    if (run !== latestRun || page.region !== left.region) return;
    const { country } = regions.getCountriesAtHand(language, abbr);
    write(() => {
      if (page !== left) return countryCorrected(country);
      if (beginsAnew || !isShown(country)) countryChosen(country);
      if (account) updateLastLoginInfo(account);
    });
  }
  await startIn(isHarmony() ? 'CN' : await regions.getDefaultRegion(startIn));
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
  if (!known || isShown(known)) return;
  if (region === left.region) write(() => countryCorrected(known));
  else countryCorrected(known);
}

function write(change: () => void): void {
  const isUntouched = useLoginStore.getState() === left;
  change();
  const now = useLoginStore.getState();
  left = isUntouched ? now : { ...left, region: now.region };
}

/** Most answers confirm what the page shows: it isn't drawn again for them. */
const isShown = (country: LocalizedCountry) => shallow(country, useLoginStore.getState().region);

const offer = (countries: LocalizedCountry[]) =>
  useCountryListStore.getState().setAllCountries(countries.filter(({ abbr }) => !isTaiWan(abbr)));
