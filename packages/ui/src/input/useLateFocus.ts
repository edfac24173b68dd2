import { useTimeout } from '@norvane/sdk/src/common/useTimeout';
import { isIOS } from '@norvane/sdk/src/platform/platform';
import { useCallback, useRef } from 'react';
import type { FocusHandle } from './InputView';

/** How long a new page may be coming in. Meanwhile, iPhones take the focus away from its field. */
const comingInMs = isIOS() ? 1000 : 500;

/** Opens the keyboard for the first field of a page once the page has come in. */
export function useLateFocus<Field extends FocusHandle>() {
  const field = useRef<Field>(null);
  useTimeout(
    useCallback(() => field.current?.focus(), []),
    comingInMs,
  );
  return field;
}
