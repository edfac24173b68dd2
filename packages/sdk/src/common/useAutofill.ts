import { useState } from 'react';
import { type FocusEvent, StyleSheet, type TextInputProps } from 'react-native';
import { isAndroid } from '../platform/platform';

/**
 * Lets Android's autofill serve a field, which it does only if that was laid out since its page came on the screen.
 * `react-native-screens` lays pages out before, so each focus changes the field's padding by a hair, which lays it out
 * anew. Once issue 4612 of that library is mended, this can go.
 *
 * The field needs a padding of its own, if only 0: without one it has the theme's, which this would replace.
 */
export function useAutofill({ autoComplete, onFocus, style }: TextInputProps) {
  const [isNudged, setIsNudged] = useState(false);
  const {
    padding,
    paddingVertical = padding,
    paddingBottom = paddingVertical,
  } = StyleSheet.flatten(style) ?? {};
  if (!isAndroid() || !autoComplete || paddingBottom === undefined) return { onFocus, style };
  return {
    onFocus(event: FocusEvent) {
      setIsNudged(!isNudged);
      onFocus?.(event);
    },
    style: [style, { paddingBottom: Number(paddingBottom) + (isNudged ? 0.01 : 0) }],
  };
}
