import { useEffect, useState } from 'react';

/** A single timer. Starting it again replaces the running one, and unmounting cancels it. */
export function useTimer() {
  const [timer] = useState(createTimer);
  useEffect(() => timer.cancel, [timer]);
  return timer;
}

function createTimer() {
  let cancel = () => {};
  function start(callback: () => void, ms: number): void {
    cancel();
    const running = setTimeout(callback, ms);
    cancel = () => clearTimeout(running);
  }
  /**
   * Calls back again and again, until cancelled. With `setInterval`, HarmonyOS would make up for each call that was
   * missed in the background.
   */
  function repeat(callback: () => void, ms: number): void {
    start(() => {
      repeat(callback, ms);
      callback();
    }, ms);
  }
  return { cancel: () => cancel(), start, repeat };
}
