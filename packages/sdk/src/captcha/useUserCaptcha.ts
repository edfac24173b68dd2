import { useCallback } from 'react';
import { getProfileRepository } from '../composition/getProfileRepository';
import type { Country } from '../region/countries/CountryListDocument';
import type { AFSCallback } from './CaptchaResult';
import type { Progress } from './codeRequests';
import { useRunCaptcha } from './useRunCaptcha';

/** The captcha for the signed-in user. It is cancelled when the component goes. */
export function useUserCaptcha() {
  const runCaptcha = useRunCaptcha();
  return useCallback(
    (country: Pick<Country, 'abbr'>, done: AFSCallback, progress?: Progress) =>
      runCaptcha({
        countryAbbr: country.abbr,
        action: 'other',
        getCaptchaKey: platform => getProfileRepository().getCaptchaKey(platform),
        done,
        progress,
      }),
    [runCaptcha],
  );
}
