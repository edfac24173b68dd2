import { useTexts } from '@norvane/sdk/src/strings/useTexts';
import { formatString } from '@norvane/sdk/src/text/formatString';
import { countedDown, countFrom, waitSeconds } from '@norvane/ui/src/input/countedDown';
import { useEffect, useState } from 'react';
import { localizationStrings } from '../../shell/strings/localizationStrings';

const begin = () => countFrom(waitSeconds);

/** The countdown, which starts on mount, and the title and label of the resend button. */
export function useResendCountdown() {
  const [count, setCount] = useState(begin);
  // On purpose, "(0s)" shows for a second too: here the button is free after 61 s.
  const isCounting = count.seconds >= 0;
  useEffect(() => {
    if (!isCounting) return undefined;
    const tick = setInterval(() => setCount(countedDown), 1000);
    return () => clearInterval(tick);
  }, [isCounting]);

  const { resend, resend_code, a11y_resend_code } = useTexts(localizationStrings);
  return {
    isCounting,
    title: isCounting ? `${resend} (${count.seconds}s)` : resend_code,
    label: isCounting ? formatString(a11y_resend_code, count.seconds) : resend_code,
    restart: () => setCount(begin),
  };
}
