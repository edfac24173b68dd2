import { useCallback } from 'react';
import { getAccountRepository } from '../composition/getAccountRepository';
import type { Country } from '../region/countries/CountryListDocument';
import type { AFSCallback } from './CaptchaResult';
import { useRunCaptcha } from './useRunCaptcha';

/** The captcha before somebody is signed in. It is cancelled when the component goes. */
export function useCaptcha() {
  const runCaptcha = useRunCaptcha();
  return useCallback(
    (country: Pick<Country, 'abbr'>, done: AFSCallback) =>
      runCaptcha({
        countryAbbr: country.abbr,
        action: 'login',
        getCaptchaKey: platform => getAccountRepository().getCaptchaKey(platform, country.abbr),
        done,
      }),
    [runCaptcha],
  );
}
