import { attempt } from '@norvane/sdk/src/log/attempt';
import { useRef } from 'react';

/** Asks the owner of a control whether it may change. Only the latest press counts, however late its answer comes. */
export function useVeto<Value>(mayChange: ((value: Value) => Promise<boolean>) | undefined) {
  const latest = useRef({});
  return async (value: Value): Promise<boolean> => {
    const press = {};
    latest.current = press;
    if (!mayChange) return true;
    // Refused, too, when the question fails.
    const isAllowed = await attempt('useVeto', mayChange(value));
    return isAllowed === true && latest.current === press;
  };
}
