import { announce } from '@norvane/sdk/src/common/announce';
import { useSetSinceMount } from '@norvane/sdk/src/state/useSetSinceMount';
import { useWords } from '@norvane/sdk/src/strings/useWords';
import { useEffect } from 'react';
import { noToast, useToastStore } from './useToastStore';

/**
 * The text of the present toast, if there is one. This hook also announces the text to screen readers and ends the
 * toast in time.
 */
export function useShownToast(): string | undefined {
  const { isToasting, msg } = useSetSinceMount(useToastStore) ?? noToast;
  const text = useWords()(msg);

  useEffect(() => {
    if (!isToasting) return undefined;
    // A text that replaces another one doesn't make the toast stay longer.
    const { duration, hideToast } = useToastStore.getState();
    const timer = setTimeout(hideToast, duration);
    return () => clearTimeout(timer);
  }, [isToasting]);

  useEffect(() => {
    if (isToasting && text) announce(text);
  }, [isToasting, text]);

  return isToasting ? text : undefined;
}
