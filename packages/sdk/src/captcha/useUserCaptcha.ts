import { useCallback } from 'react';
import { useIsMounted } from '../common/useIsMounted';
import { getProfileRepository } from '../composition/getProfileRepository';
import type { Country } from '../region/countries/CountryListDocument';
import type { AFSCallback } from './CaptchaResult';
import type { Progress } from './codeRequests';
import { runCaptcha } from './runCaptcha';

/** The captcha for the signed-in user. It is cancelled when the component goes. */
export function useUserCaptcha() {
  const isWanted = useIsMounted();
  return useCallback(
    (country: Pick<Country, 'abbr'>, done: AFSCallback, progress?: Progress) =>
      runCaptcha({
        countryAbbr: country.abbr,
        action: 'other',
        getCaptchaKey: platform => getProfileRepository().getCaptchaKey(platform),
        done,
        isWanted,
        progress,
      }),
    [isWanted],
  );
}
