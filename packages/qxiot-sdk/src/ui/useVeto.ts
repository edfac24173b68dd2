import { attempt } from '@norvane/sdk/src/log/attempt';
import { useRef } from 'react';

/** Asks the owner of a control whether it may change. If a later press was allowed first, the answer doesn't count. */
export function useVeto<Value>(mayChange: ((value: Value) => Promise<boolean>) | undefined) {
  const presses = useRef({ count: 0, lastAllowed: 0 });
  return async (value: Value): Promise<boolean> => {
    presses.current.count += 1;
    const press = presses.current.count;
    // If the question fails, the control doesn't change.
    const isAllowed = !mayChange || (await attempt('useVeto', mayChange(value))) === true;
    if (!isAllowed || press < presses.current.lastAllowed) return false;
    presses.current.lastAllowed = press;
    return true;
  };
}
