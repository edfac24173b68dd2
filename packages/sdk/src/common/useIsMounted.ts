import { useCallback, useEffect, useRef } from 'react';

/** Returns a function that tells whether the component is still mounted, for callbacks that may come too late. */
export function useIsMounted(): () => boolean {
  const isMounted = useRef(true);
  useEffect(() => {
    isMounted.current = true;
    return () => {
      isMounted.current = false;
    };
  }, []);
  return useCallback(() => isMounted.current, []);
}
