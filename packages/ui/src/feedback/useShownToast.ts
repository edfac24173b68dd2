import { useWords } from '@norvane/sdk/src/strings/useWords';
import { useEffect } from 'react';
import { AccessibilityInfo } from 'react-native';
import { useToastStore } from './useToastStore';

/** The text of the toast that is up now, if any. Whoever renders it also has it spoken, and ended in time. */
export function useShownToast(): string | undefined {
  const { isToasting, msg, hideToast } = useToastStore();
  const text = useWords()(msg);

  useEffect(() => {
    if (!isToasting) return undefined;
    // A text that replaces another doesn't prolong the toast.
    const timer = setTimeout(hideToast, useToastStore.getState().duration);
    return () => clearTimeout(timer);
  }, [isToasting, hideToast]);

  // The store outlives the plug-in's root: the next one must not begin with this toast.
  useEffect(() => hideToast, [hideToast]);

  useEffect(() => {
    if (isToasting && text) AccessibilityInfo.announceForAccessibility(text);
  }, [isToasting, text]);

  return isToasting ? text : undefined;
}
