import { useEffect } from 'react';

export function useTimeout(callback: () => void, ms: number): void {
  useEffect(() => {
    const timer = setTimeout(callback, ms);
    return () => clearTimeout(timer);
  }, [callback, ms]);
}
