import { useEffect } from 'react';

export function useInterval(callback: () => void, ms: number): void {
  useEffect(() => {
    const timer = setInterval(callback, ms);
    return () => {
      console.debug('cleanupIntervalTimer');
      clearInterval(timer);
    };
  }, [callback, ms]);
}
