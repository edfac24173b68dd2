import { answerInTime } from '@norvane/sdk/src/common/answerInTime';
import { getAccountRepository, getRegionRepository } from '@norvane/sdk/src/composition/getters';
import { QXLog } from '@norvane/sdk/src/log/QXLog';
import { isHarmony } from '@norvane/sdk/src/platform/platform';
import type { CountryListDocument } from '@norvane/sdk/src/region/countries/CountryListDocument';
import { InbuiltCountryList } from '@norvane/sdk/src/region/countries/InbuiltCountryList';
import { isTaiWan } from '@norvane/sdk/src/region/isChina';
import {
  fallbackRegion,
  localizedCountries,
  localizedCountry,
} from '@norvane/sdk/src/region/LocalizedCountry';
import { useCountryListStore } from '../country/useCountryListStore';
import { useLoginStore } from '../shell/useLoginStore';

let latestRun = 0;

/**
 * Fills the sign-in page for a language with what this phone knows: country, way of signing in, last user. A newer
 * country list of the server follows when it comes. At each change of the language this runs again; what an older run
 * still finds out is dropped.
 */
export async function initMainPageInfo(language: string): Promise<void> {
  latestRun += 1;
  const run = latestRun;
  const before = selected();
  const regions = getRegionRepository();
  const [abbr, list, lastLogin] = await Promise.all([
    isHarmony() ? 'CN' : answerInTime(regions.getDefaultRegion(), fallbackRegion),
    answerInTime(regions.getRegionListAtHand(), InbuiltCountryList),
    answerInTime(getAccountRepository().getLastLoginInfo(), null),
  ]);
  if (run !== latestRun) return;
  offer(list, language);
  // What the user has chosen meanwhile stands.
  if (selected() === before) {
    const { countryChosen, updateLastLoginInfo } = useLoginStore.getState();
    countryChosen(localizedCountry(list, abbr, language));
    if (lastLogin) updateLastLoginInfo(lastLogin);
  }

  try {
    const newer = await regions.getNewerRegionList();
    if (!newer || run !== latestRun) return;
    offer(newer, language);
    useLoginStore.getState().countryCorrected(localizedCountry(newer, selected()?.abbr ?? abbr, language));
  } catch (error) {
    QXLog.info('initMainPageInfo', 'the country list on this phone must do', error);
  }
}

const selected = () => useLoginStore.getState().region;

/** The countries to choose from. */
const offer = (list: CountryListDocument, language: string) =>
  useCountryListStore
    .getState()
    .setAllCountries(localizedCountries(list, language).filter(({ abbr }) => !isTaiWan(abbr)));
