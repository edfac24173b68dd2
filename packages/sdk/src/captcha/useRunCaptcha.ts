import { useCallback, useEffect, useRef } from 'react';
import { useIsMounted } from '../common/useIsMounted';
import type { Country } from '../region/countries/CountryListDocument';
import type { AFSCallback, CaptchaKeyResult } from './CaptchaResult';
import type { Progress } from './codeRequests';
import { type CaptchaRequest, runCaptcha } from './runCaptcha';

interface KeySource {
  getCaptchaKey(platform: string, countryAbbr: string): Promise<CaptchaKeyResult>;
}

/** Runs captchas for a component. When it unmounts, they are cancelled, even one that is showing. */
export function useRunCaptcha(action: CaptchaRequest['action'], repository: () => KeySource) {
  const isWanted = useIsMounted();
  const cancelShown = useRef<() => void>(undefined);
  useEffect(() => () => cancelShown.current?.(), []);
  return useCallback(
    (country: Pick<Country, 'abbr'>, done: AFSCallback, progress?: Progress) =>
      runCaptcha({
        countryAbbr: country.abbr,
        action,
        getCaptchaKey: platform => repository().getCaptchaKey(platform, country.abbr),
        done,
        progress,
        isWanted,
        onShow: cancel => {
          cancelShown.current = cancel;
        },
      }),
    [action, repository, isWanted],
  );
}
