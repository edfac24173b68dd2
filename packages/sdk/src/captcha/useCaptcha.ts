import { useCallback } from 'react';
import { getAccountRepository } from '../composition/getAccountRepository';
import type { Country } from '../region/countries/CountryListDocument';
import type { AFSCallback } from './CaptchaResult';
import type { Progress } from './codeRequests';
import { useRunCaptcha } from './useRunCaptcha';

/** Runs captchas for people who aren't signed in. An open one is cancelled when the component unmounts. */
export function useCaptcha() {
  const runCaptcha = useRunCaptcha();
  return useCallback(
    (country: Pick<Country, 'abbr'>, done: AFSCallback, progress?: Progress) =>
      runCaptcha({
        countryAbbr: country.abbr,
        action: 'login',
        getCaptchaKey: platform => getAccountRepository().getCaptchaKey(platform, country.abbr),
        done,
        progress,
      }),
    [runCaptcha],
  );
}
