import { useTimer } from '@norvane/sdk/src/common/useTimer';
import { useCallback, useState } from 'react';

const shownMs = 3000;

/** Whether the bubble that asks for consent is shown: for three seconds, or until consent is given. */
export function useConsentTips(hasConsent: boolean) {
  const [isAsked, setIsAsked] = useState(false);
  const hiding = useTimer();
  const ask = useCallback(() => {
    setIsAsked(true);
    hiding.start(() => setIsAsked(false), shownMs);
  }, [hiding]);
  return { isShown: isAsked && !hasConsent, ask };
}
