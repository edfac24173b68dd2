import { useCallback } from 'react';
import { getProfileRepository } from '../composition/getProfileRepository';
import type { Country } from '../region/countries/CountryListDocument';
import type { AFSCallback } from './CaptchaResult';
import type { Progress } from './codeRequests';
import { useRunCaptcha } from './useRunCaptcha';

/** Runs captchas for the signed-in user. An open one is cancelled when the component unmounts. */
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
