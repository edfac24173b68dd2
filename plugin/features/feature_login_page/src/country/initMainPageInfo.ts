import type { LastLoginInfo } from '@norvane/sdk/src/account/LastLoginInfo';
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
import { useLoginStore } from '../shell/useLoginStore';
import { useCountryListStore } from './useCountryListStore';

const tag = 'initMainPageInfo';

/** Where start-up begins: the country of the last sign-in or of the phone, and the account used last. */
interface UsualStart {
  /** The list of countries at hand may lack it. */
  abbr: string;
  lastLogin?: LastLoginInfo | null;
}

interface Run {
  /**
   * The start that each new list of countries is searched for. Missing while no search is needed: nobody has told the
   * start yet, or the newest list has been searched.
   */
  sought?: UsualStart;
}

/** Answers to an earlier run are dropped. */
let latest: Run = {};

/** Clears everything that the former user chose, typed or ticked. */
export function clearForm(): void {
  useLoginStore.getState().begunAnew();
  useCountryListStore.getState().filterCountryList('');
}

/**
 * Fills the sign-in page with the country and the account of the last sign-in. A country that the user has chosen stays,
 * unless the page begins anew.
 */
export function initMainPageInfo(beginsAnew = false): void {
  const run: Run = {};
  latest = run;
  if (beginsAnew) useLoginStore.getState().languageChanged();
  startWhereUsual(run, beginsAnew);

  const awake = getFeatureStorage().whenAwake();
  const readAgain = () => startWhereUsual(run, false);
  withinLimit(awake, quick).catch(() => attempt(tag, awake.then(readAgain)));
}

async function startWhereUsual(run: Run, beginsAnew: boolean): Promise<void> {
  const regions = getRegionRepository();
  const lastLogin = attempt(tag, getAccountRepository().getLastLoginInfo());
  regions.recallRegionList().then(isRecalled => isRecalled && listRenewed(run));
  async function startIn(abbr: string): Promise<void> {
    const usual = { abbr, lastLogin: await lastLogin };
    if (run !== latest) return;
    run.sought = usual;
    show(usual, beginsAnew);
  }
  await startIn(isHarmony() ? 'CN' : await regions.getDefaultRegion(startIn));
}

/**
 * Keeps a country that the user has chosen meanwhile. Typed text also stays, if it can still be used to sign in there.
 */
function show({ abbr, lastLogin }: UsualStart, beginsAnew = false): void {
  const page = useLoginStore.getState();
  if (page.isRegionChosen) return;
  const country = atHand(abbr);
  const isOther = country.abbr !== page.region.abbr;
  if (!page.isFormTouched && (beginsAnew || isOther)) page.countryFound(country);
  else if (!isShown(country)) page.countryCorrected(country);
  if (!page.isFormTouched && lastLogin) page.updateLastLoginInfo(lastLogin);
}

/** Fills the list of countries with those that are known already, and later with the server's, however late it is. */
export async function initCountryList(): Promise<void> {
  const run = latest;
  offerCountries();
  const newest = await getRegionRepository().getNewestRegionList();
  listRenewed(run);
  // No other list can have what the newest lacks.
  if (newest) run.sought = undefined;
}

/** Updates the list of countries and the selected country from the list that is at hand now. */
function listRenewed(run: Run): void {
  if (run !== latest) return;
  offerCountries();
  const { region, isRegionChosen, countryCorrected } = useLoginStore.getState();
  if (!isRegionChosen) {
    const { sought } = run;
    if (sought && !isShown(atHand(sought.abbr))) show(sought);
    return;
  }
  const chosen = atHand(region.abbr);
  // If the list lacks the chosen country, this is another one.
  if (chosen.abbr === region.abbr && !isShown(chosen)) countryCorrected(chosen);
}

/**
 * The phone can be in a country that only the newest list has. Until that list is loaded, the page shows the USA, but a
 * sign-in must not go to the data centre there. So each sign-in first waits for this search, if there is one.
 */
export function countrySearch(): Promise<void> | undefined {
  const { region, isRegionChosen } = useLoginStore.getState();
  const { sought } = latest;
  const isStandIn = sought && !isRegionChosen && region.abbr !== sought.abbr;
  return isStandIn ? initCountryList() : undefined;
}

const atHand = (abbr: string): LocalizedCountry =>
  getRegionRepository().getCountryAtHand(useLanguageStore.getState().language, abbr);

/** Whether the page shows this country already. Most answers confirm it, and then nothing has to be rendered. */
const isShown = (country: LocalizedCountry) => shallow(country, useLoginStore.getState().region);

function offerCountries(): void {
  const countries = getRegionRepository().getCountriesAtHand(useLanguageStore.getState().language);
  useCountryListStore.getState().setAllCountries(countries.filter(({ abbr }) => !isTaiWan(abbr)));
}
