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

/** The country of the last sign-in or of the phone, which not every list has, and who signed in last. */
interface UsualStart {
  abbr: string;
  lastLogin?: LastLoginInfo | null;
}

let latestRun = 0;
let usual: UsualStart | undefined;
/** The page as start-up has left it: what differs from it is the user's doing. */
let left = useLoginStore.getState();
/** How often the phone had told its language before this start. */
let reportsBefore = 0;

/** Begins without anything that was chosen, typed or ticked. */
export function forgetUser(): void {
  useLoginStore.getState().begunAnew();
  useCountryListStore.getState().filterCountryList('');
  left = useLoginStore.getState();
}

/** Fills the sign-in page with the country and the user of the last sign-in. */
export function initMainPageInfo(): void {
  reportsBefore = useLanguageStore.getState().reports;
  begin(false);
}

/** Another language brings the usual country back, but not when the phone has only now told the one that it has. */
export function languageChanged(): void {
  begin(useLanguageStore.getState().reports > reportsBefore + 1);
}

/** What an older run still finds out is dropped. */
function begin(beginsAnew: boolean): void {
  latestRun += 1;
  const run = latestRun;
  usual = undefined;
  if (beginsAnew) left = useLoginStore.getState();
  startWhereUsual(run, beginsAnew);

  const awake = getFeatureStorage().whenAwake();
  const readAgain = () => startWhereUsual(run, false);
  withinLimit(awake, quick).catch(() => attempt(tag, awake.then(readAgain)));
}

async function startWhereUsual(run: number, beginsAnew: boolean): Promise<void> {
  const regions = getRegionRepository();
  const lastLogin = attempt(tag, getAccountRepository().getLastLoginInfo());
  regions.recallRegionList().then(isRecalled => isRecalled && listRenewed(run));
  async function startIn(abbr: string): Promise<void> {
    const start = { abbr, lastLogin: await lastLogin };
    if (run !== latestRun) return;
    usual = start;
    show(start, beginsAnew);
  }
  await startIn(isHarmony() ? 'CN' : await regions.getDefaultRegion(startIn));
}

/** A country that the user has chosen meanwhile stands, and what is typed stays if it still signs in there. */
function show({ abbr, lastLogin }: UsualStart, beginsAnew = false): void {
  const page = useLoginStore.getState();
  if (page.region !== left.region) return;
  const country = atHand(abbr);
  const isUntouched = page === left;
  if (isUntouched && (beginsAnew || country.abbr !== page.region.abbr)) page.countryChosen(country);
  else if (!isShown(country)) page.countryCorrected(country);
  if (isUntouched && lastLogin) page.updateLastLoginInfo(lastLogin);
  const now = useLoginStore.getState();
  left = isUntouched ? now : { ...left, region: now.region };
}

/** Offers the countries at hand for a choice, and then what the server knows of countries, whenever it tells that. */
export async function initCountryList(): Promise<void> {
  const run = latestRun;
  offerCountries();
  await attempt(tag, getRegionRepository().getNewestRegionList());
  listRenewed(run);
}

/** The page shows its country as the list that is at hand now knows it. */
function listRenewed(run: number): void {
  if (run !== latestRun) return;
  offerCountries();
  const { region, countryCorrected } = useLoginStore.getState();
  if (region === left.region) {
    if (usual && !isShown(atHand(usual.abbr))) show(usual);
    return;
  }
  const chosen = atHand(region.abbr);
  // A list without the chosen country answers another one.
  if (chosen.abbr === region.abbr && !isShown(chosen)) countryCorrected(chosen);
}

/**
 * The phone can be from a country that only the newest list has. The page shows another one until that is there, but
 * nobody may sign in to that one's data centre: this is what a sign-in waits for, if it has to.
 */
export function countrySearch(): Promise<void> | undefined {
  const { region } = useLoginStore.getState();
  const isStandIn = usual && region === left.region && region.abbr !== usual.abbr;
  return isStandIn ? initCountryList() : undefined;
}

const atHand = (abbr: string): LocalizedCountry =>
  getRegionRepository().getCountryAtHand(useLanguageStore.getState().language, abbr);

/** Most answers confirm what the page shows: it isn't drawn again for them. */
const isShown = (country: LocalizedCountry) => shallow(country, useLoginStore.getState().region);

function offerCountries(): void {
  const countries = getRegionRepository().getCountriesAtHand(useLanguageStore.getState().language);
  useCountryListStore.getState().setAllCountries(countries.filter(({ abbr }) => !isTaiWan(abbr)));
}
