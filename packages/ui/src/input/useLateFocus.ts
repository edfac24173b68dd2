import { useTimeout } from '@norvane/sdk/src/common/useTimeout';
import { isIOS } from '@norvane/sdk/src/platform/platform';
import { useCallback, useRef } from 'react';
import type { FocusHandle } from './InputView';

/** Until then, a new page may still be coming in, and an iPhone would take the focus away from its field. */
const isInAfter = isIOS() ? 1000 : 500;

/** Opens the keyboard for the first field of a page once the page has come in. */
export function useLateFocus<Field extends FocusHandle>() {
  const field = useRef<Field>(null);
  useTimeout(
    useCallback(() => field.current?.focus(), []),
    isInAfter,
  );
  return field;
}
