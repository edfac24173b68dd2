import { useEffect, useRef } from 'react';

/** One timer: a new start ends the one before, and it ends with its view. */
export function useTimer() {
  const cancel = useRef(() => {});
  useEffect(() => () => cancel.current(), []);
  return {
    cancel: () => cancel.current(),
    start(callback: () => void, ms: number) {
      cancel.current();
      const timer = setTimeout(callback, ms);
      cancel.current = () => clearTimeout(timer);
    },
  };
}
