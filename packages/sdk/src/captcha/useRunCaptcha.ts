import { useCallback, useEffect, useRef } from 'react';
import { useIsMounted } from '../common/useIsMounted';
import { type CaptchaRequest, runCaptcha } from './runCaptcha';

/** Runs captchas for a component. When it unmounts, they are cancelled, even one that is showing. */
export function useRunCaptcha() {
  const isWanted = useIsMounted();
  const cancelShown = useRef<() => void>(undefined);
  useEffect(() => () => cancelShown.current?.(), []);
  return useCallback(
    (request: Omit<CaptchaRequest, 'isWanted' | 'onShow'>) =>
      runCaptcha({
        ...request,
        isWanted,
        onShow: cancel => {
          cancelShown.current = cancel;
        },
      }),
    [isWanted],
  );
}
