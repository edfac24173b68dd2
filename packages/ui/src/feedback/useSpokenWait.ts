import { announce } from '@norvane/sdk/src/common/announce';
import { commonLocalizationStrings } from '@norvane/sdk/src/strings/commonLocalizationStrings';
import { useTexts } from '@norvane/sdk/src/strings/useTexts';
import { useEffect } from 'react';

/** Shorter waits aren't announced: screen readers would often only say it when the wait is over. */
const announcedAfterMs = 1000;

/** Asks users of screen readers to wait while `isWaiting`. Returns the words, to label what is shown meanwhile. */
export function useSpokenWait(isWaiting: boolean): string {
  const { u_please_wait } = useTexts(commonLocalizationStrings);
  useEffect(() => {
    if (!isWaiting) return undefined;
    const timer = setTimeout(() => announce(u_please_wait), announcedAfterMs);
    return () => clearTimeout(timer);
  }, [isWaiting, u_please_wait]);
  return u_please_wait;
}
