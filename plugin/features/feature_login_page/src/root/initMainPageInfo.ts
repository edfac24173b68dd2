import { getAccountRepository } from '@norvane/sdk/src/composition/getAccountRepository';
import { getRegionRepository } from '@norvane/sdk/src/composition/getRegionRepository';
import { attempt } from '@norvane/sdk/src/log/attempt';
import { isHarmony } from '@norvane/sdk/src/platform/platform';
import { isTaiWan } from '@norvane/sdk/src/region/isChina';
import type { LocalizedCountry } from '@norvane/sdk/src/region/LocalizedCountry';
import { useLanguageStore } from '@norvane/sdk/src/strings/useLanguageStore';
import { useCountryListStore } from '../country/useCountryListStore';
import { useLoginStore } from '../shell/useLoginStore';

let latestRun = 0;
/** The page as start-up has left it: what differs from it is the user's doing. */
let left = useLoginStore.getState();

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
  if (!useLoginStore.getState().region) write(() => countryChosen(atHand.country));
  // Another language brings the usual country back, but not when the phone has only now told the one that it has.
  if (useLanguageStore.getState().reports > 1) left = useLoginStore.getState();

  const lastLogin = attempt('initMainPageInfo', getAccountRepository().getLastLoginInfo());
  /** A country that the user has chosen meanwhile stands, and what is typed stays if it still signs in there. */
  async function startIn(abbr: string): Promise<void> {
    const account = await lastLogin;
    const page = useLoginStore.getState();
    if (run !== latestRun || page.region !== left.region) return;
    const { country } = regions.getCountriesAtHand(language, abbr);
    write(() => {
      if (page !== left) return countryCorrected(country);
      countryChosen(country);
      if (account) updateLastLoginInfo(account);
    });
  }
  await startIn(isHarmony() ? 'CN' : await regions.getDefaultRegion(startIn));

  const countries = await regions.getCountryListByLanguage(language);
  if (run !== latestRun) return;
  offer(countries);
  const { region } = useLoginStore.getState();
  const known = countries.find(country => country.abbr === region?.abbr);
  if (!known) return;
  if (region === left.region) write(() => countryCorrected(known));
  else countryCorrected(known);
}

function write(change: () => void): void {
  const isUntouched = useLoginStore.getState() === left;
  change();
  const now = useLoginStore.getState();
  left = isUntouched ? now : { ...left, region: now.region };
}

/** The countries to choose from. */
const offer = (countries: LocalizedCountry[]) =>
  useCountryListStore.getState().setAllCountries(countries.filter(({ abbr }) => !isTaiWan(abbr)));
