import { useCallback, useEffect, useRef } from 'react';

/** Whether the component is still there, for callbacks that can come after it has gone. */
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
