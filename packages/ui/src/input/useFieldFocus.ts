import { useState } from 'react';
import type { BlurEvent, FocusEvent } from 'react-native';

interface FocusCallbacks {
  onFocus?: (event: FocusEvent) => void;
  onBlur?: (event: BlurEvent) => void;
}

/** Whether a field has the focus, and the callbacks to pass to the field for that. */
export function useFieldFocus({ onFocus, onBlur }: FocusCallbacks = {}) {
  const [isFocused, setIsFocused] = useState(false);
  const field = {
    onFocus(event: FocusEvent) {
      setIsFocused(true);
      onFocus?.(event);
    },
    onBlur(event: BlurEvent) {
      setIsFocused(false);
      onBlur?.(event);
    },
  };
  return { isFocused, field };
}
