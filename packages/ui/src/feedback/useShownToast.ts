import { announce } from '@norvane/sdk/src/common/announce';
import { useWords } from '@norvane/sdk/src/strings/useWords';
import { useEffect } from 'react';
import { useToastStore } from './useToastStore';

/**
 * The text of the present toast, if there is one. This hook also announces the text to screen readers and ends the
 * toast in time.
 */
export function useShownToast(): string | undefined {
  const { isToasting, msg, hideToast } = useToastStore();
  const text = useWords()(msg);

  useEffect(() => {
    if (!isToasting) return undefined;
    // A text that replaces another one doesn't make the toast stay longer.
    const timer = setTimeout(hideToast, useToastStore.getState().duration);
    return () => clearTimeout(timer);
  }, [isToasting, hideToast]);

  // The store stays when the plug-in closes. Without this, the toast would show when it is opened again.
  useEffect(() => hideToast, [hideToast]);

  useEffect(() => {
    if (isToasting && text) announce(text);
  }, [isToasting, text]);

  return isToasting ? text : undefined;
}
