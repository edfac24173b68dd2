/*
 * Asks for a code for one recipient and deals with the outcome. The request goes out with a
 * callback that gets either a success, an error or neither. Success starts the shared countdown
 * before the page's own `onSent` runs, and an error is reported to the user.
 */
import type { VerifyCodeRequestType } from '@norvane/sdk/src/account/VerifyCodeRequestType';
import { useRequestUserCode } from '@norvane/sdk/src/captcha/useRequestUserCode';
import { useIsMounted } from '@norvane/sdk/src/common/useIsMounted';
import { countryOf } from '@norvane/sdk/src/region/countryOf';
import type { Wording } from '@norvane/sdk/src/strings/Wording';
import { useProgress } from '@norvane/ui/src/feedback/useProgress';
import { countDownStore } from '@norvane/ui/src/input/countDownStore';
import { reportFailure } from '../errors/reportFailure';
import type { Recipient } from './Recipient';

interface Options {
  type: VerifyCodeRequestType;
  /** The tag under which a failure is logged. */
  tag: string;
  onSent?: () => void;
  /** Replaces the usual text for some failures. */
  messageOf?: (error: unknown) => Wording | undefined;
}

/** Sends codes, each behind a captcha, and begins the countdown to the next one. */
export function useSendCode({ type, tag, onSent, messageOf }: Options) {
  const requestCode = useRequestUserCode();
  const isMounted = useIsMounted();
  const progress = useProgress();
  return function sendCode({ kind, name, countrycode, country }: Recipient): void {
    const done = (isSent: boolean, error: unknown) => {
      // The answer can come after the page has closed. Then no countdown starts and no failure is
      // shown.
      if (!isMounted()) return;
      if (isSent) {
        countDownStore.getState().startTimer();
        onSent?.();
      } else if (error) {
        reportFailure(tag, error, messageOf?.(error));
      }
    };
    const region = countryOf(country, countrycode);
    requestCode({ isPhoneType: kind === 'mobile', codeType: type, region, userName: name }, done, progress);
  };
}
