import { useTexts } from '@norvane/sdk/src/strings/useTexts';
import { formatString } from '@norvane/sdk/src/text/formatString';
import { useEffect, useState } from 'react';
import { localizationStrings } from '../../shell/strings/localizationStrings';

/** The seconds until another code can be requested. */
const waitSeconds = 60;

/** The countdown, which starts on mount, and the title and label of the resend button. */
export function useResendCountdown() {
  const [secondsLeft, setSecondsLeft] = useState<number | undefined>(waitSeconds);
  const isCounting = secondsLeft !== undefined;
  useEffect(() => {
    if (!isCounting) return undefined;
    const tick = setInterval(() => setSecondsLeft(seconds => (seconds ? seconds - 1 : undefined)), 1000);
    return () => clearInterval(tick);
  }, [isCounting]);

  const { resend, resend_code, a11y_resend_code } = useTexts(localizationStrings);
  return {
    isCounting,
    title: isCounting ? `${resend} (${secondsLeft}s)` : resend_code,
    label: isCounting ? formatString(a11y_resend_code, secondsLeft) : resend_code,
    restart: () => setSecondsLeft(waitSeconds),
  };
}
