import { getAccountRepository } from '@norvane/sdk/src/composition/getAccountRepository';
import { getRegionRepository } from '@norvane/sdk/src/composition/getRegionRepository';
import { QXLog } from '@norvane/sdk/src/log/QXLog';
import { isHarmony } from '@norvane/sdk/src/platform/platform';
import { isTaiWan } from '@norvane/sdk/src/region/isChina';
import { useCountryListStore } from '../country/useCountryListStore';
import { usualLoginType } from '../country/verifyTypes';
import { isOnePassAvailable } from '../shell/isOnePassAvailable';
import { useLoginAppStore } from '../shell/useLoginAppStore';
import { useLoginStore } from '../shell/useLoginStore';
import { useThirdPartyLoginStore } from '../shell/useThirdPartyLoginStore';

let latestRun = 0;

/**
 * Fills the sign-in page for a language: country, way of signing in, last user, other methods. It runs again at each
 * change of the language; what an older run still finds out is dropped.
 */
export async function initMainPageInfo(language: string): Promise<void> {
  latestRun += 1;
  const run = latestRun;
  try {
    await fill(language, () => run === latestRun);
  } catch (error) {
    QXLog.error('initMainPageInfo', error);
  }
  if (run === latestRun) useLoginAppStore.getState().setInitialized(true);
}

async function fill(language: string, isLatest: () => boolean): Promise<void> {
  const { setSupportOnePass, updateSupportLoginTypes } = useThirdPartyLoginStore.getState();
  // The carrier doesn't depend on the country: both are asked side by side.
  const onePass = isHarmony() ? undefined : isOnePassAvailable().then(setSupportOnePass);
  const selected = () => useLoginAppStore.getState().region;
  const before = selected();
  const { country, countries } = await countriesIn(language);
  if (!isLatest()) return;
  useCountryListStore.getState().setAllCountries(countries);
  // What the user has chosen meanwhile stands.
  if (selected() !== before) return;

  useLoginAppStore.getState().setCountry(country);
  const { updateLoginType, updateLastLoginInfo } = useLoginStore.getState();
  // A phone number belongs to the country that it was typed for.
  updateLoginType(usualLoginType(country), country, country.abbr !== before?.abbr);
  const lastLogin = await getAccountRepository().getLastLoginInfo();
  if (selected() !== country) return;
  const kind = (lastLogin && updateLastLoginInfo(lastLogin, country)) ?? usualLoginType(country);
  await updateSupportLoginTypes(kind, country);
  await onePass;
}

/** The country to start with and all that can be chosen, named in the language. */
async function countriesIn(language: string) {
  const regions = getRegionRepository();
  const abbr = isHarmony() ? 'CN' : await regions.getDefaultRegion();
  const country = await regions.getCountryByAbbrAndLanguage(abbr, language);
  const countries = await regions.getCountryListByLanguage(language);
  return { country, countries: countries.filter(candidate => !isTaiWan(candidate.abbr)) };
}
