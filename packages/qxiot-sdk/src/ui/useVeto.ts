import { attempt } from '@norvane/sdk/src/log/attempt';
import { useRef } from 'react';

/** Asks the owner of a control whether it may change. An answer is too late once a later press was allowed. */
export function useVeto<Value>(mayChange: ((value: Value) => Promise<boolean>) | undefined) {
  const presses = useRef({ count: 0, lastAllowed: 0 });
  return async (value: Value): Promise<boolean> => {
    presses.current.count += 1;
    const press = presses.current.count;
    // Refused, too, when the question fails.
    const isAllowed = !mayChange || (await attempt('useVeto', mayChange(value))) === true;
    if (!isAllowed || press < presses.current.lastAllowed) return false;
    presses.current.lastAllowed = press;
    return true;
  };
}
