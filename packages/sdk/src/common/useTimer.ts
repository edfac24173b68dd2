import { useEffect, useState } from 'react';

/** One timer: a new start ends the one before, and it ends with its view. */
export function useTimer() {
  const [timer] = useState(createTimer);
  useEffect(() => timer.cancel, [timer]);
  return timer;
}

function createTimer() {
  let cancel = () => {};
  return {
    cancel: () => cancel(),
    start(callback: () => void, ms: number) {
      cancel();
      const running = setTimeout(callback, ms);
      cancel = () => clearTimeout(running);
    },
  };
}
