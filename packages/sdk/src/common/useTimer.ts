import { useEffect, useState } from 'react';

/** A single timer. Starting it again replaces the running one, and unmounting cancels it. */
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
