import { useCallback } from 'react';
import { useIsMounted } from '../common/useIsMounted';
import { getAccountRepository } from '../composition/getAccountRepository';
import type { Country } from '../region/countries/CountryListDocument';
import type { AFSCallback } from './CaptchaResult';
import { runCaptcha } from './runCaptcha';

/** The captcha before somebody is signed in. It is cancelled when the component goes. */
export function useCaptcha() {
  const isWanted = useIsMounted();
  return useCallback(
    (country: Pick<Country, 'abbr'>, done: AFSCallback) =>
      runCaptcha({
        countryAbbr: country.abbr,
        action: 'login',
        getCaptchaKey: platform => getAccountRepository().getCaptchaKey(platform, country.abbr),
        done,
        isWanted,
      }),
    [isWanted],
  );
}
