import { useTimeout } from '@norvane/sdk/src/common/useTimeout';
import type { FocusHandle } from '@norvane/ui/src/input/InputView';
import { useCallback, useRef } from 'react';

/** Opens the keyboard for the first field of a page once the page has slid in. */
export function useLateFocus<Field extends FocusHandle>() {
  const field = useRef<Field>(null);
  useTimeout(
    useCallback(() => field.current?.focus(), []),
    500,
  );
  return field;
}
