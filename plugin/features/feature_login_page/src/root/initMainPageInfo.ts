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
/** The state in which this file last left the page. Any difference was made by the user. */
let left = useLoginStore.getState();

/**
 * Fills the sign-in page with the country and the account of the last sign-in. It runs again when the language changes.
 * The answers to an earlier run are then dropped.
 */
export function initMainPageInfo(): void {
  latestRun += 1;
  const run = latestRun;
  // When the user changes the language, the page starts again with the usual country. The first report of the phone's
  // language is no such change.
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
  /**
   * Keeps a country that the user has chosen meanwhile. Typed text also stays, if it can still be used to sign in
   * there.
   */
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

/** Fills the list of countries with those that are known already, and then with the server's list. */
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

/** Whether the page shows this country already. Most answers confirm it, and then nothing has to be rendered. */
const isShown = (country: LocalizedCountry) => shallow(country, useLoginStore.getState().region);

const offer = (countries: LocalizedCountry[]) =>
  useCountryListStore.getState().setAllCountries(countries.filter(({ abbr }) => !isTaiWan(abbr)));
