import { getAccountRepository, getRegionRepository } from '@norvane/sdk/src/composition/getters';
import { QXLog } from '@norvane/sdk/src/log/QXLog';
import { isAndroid, isHarmony, isIOS } from '@norvane/sdk/src/platform/platform';
import { isTaiWan } from '@norvane/sdk/src/region/isChina';
import { useLoadingStore } from '@norvane/ui/src/feedback/useLoadingStore';
import { useLoginAppStore } from '../app/useLoginAppStore';
import { useCountryListStore } from '../pages/countryList/useCountryListStore';
import { useLoginStore } from '../pages/login/useLoginStore';
import { useThirdPartyLoginStore } from '../pages/login/useThirdPartyLoginStore';
import { usualLoginType } from '../pages/login/verifyTypes';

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
  if (run !== latestRun) return;
  useLoadingStore.getState().hideLoading();
  useLoginAppStore.getState().setInitialized(true);
}

async function fill(language: string, isLatest: () => boolean): Promise<void> {
  // The carrier doesn't depend on the country: both are asked side by side.
  const onepass = isAndroid() || isIOS() ? onepassAvailable() : undefined;
  const { country, countries } = await countriesIn(language);
  if (!isLatest()) return;

  useLoginAppStore.getState().setCountry(country);
  useCountryListStore.getState().setAllCountries(countries);

  const { updateLoginType, updateLastLoginInfo } = useLoginStore.getState();
  updateLoginType(usualLoginType(country), country, false);
  const lastLogin = await getAccountRepository().getLastLoginInfo();
  if (!isLatest()) return;
  const kind = (lastLogin && updateLastLoginInfo(lastLogin, country)) ?? usualLoginType(country);

  const { updateSupportLoginTypes, setSupportOnePass } = useThirdPartyLoginStore.getState();
  await updateSupportLoginTypes(kind, country);
  const supportsOnePass = await onepass;
  if (supportsOnePass !== undefined && isLatest()) setSupportOnePass(supportsOnePass);
}

/** The country to start with and all that can be chosen, named in the language. */
async function countriesIn(language: string) {
  const regions = getRegionRepository();
  const abbr = isHarmony() ? 'CN' : await regions.getDefaultRegion();
  const country = await regions.getCountryByAbbrAndLanguage(abbr, language);
  const countries = await regions.getCountryListByLanguage(language);
  return { country, countries: countries.filter(candidate => !isTaiWan(candidate.abbr)) };
}

async function onepassAvailable(): Promise<boolean> {
  try {
    return await getAccountRepository().checkOnepassAvailable();
  } catch (error) {
    QXLog.info('initMainPageInfo', 'no one-click sign-in', error);
    return false;
  }
}
