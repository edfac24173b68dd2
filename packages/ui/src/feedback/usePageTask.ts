import { useIsMounted } from '@norvane/sdk/src/common/useIsMounted';
import { useCallback, useEffect, useRef } from 'react';
import { useLoadingStore } from './useLoadingStore';

export type RunPageTask = <Result>(task: () => Promise<Result>) => Promise<Result>;

/**
 * Runs the tasks of one page under the loading overlay. Once the page is gone, so is the overlay, and the promise stays
 * open: what would follow, a message or another page, is dropped together with the page.
 */
export function usePageTask(): RunPageTask {
  const isMounted = useIsMounted();
  const running = useRef(new Set<() => void>());
  useEffect(() => {
    const { current } = running;
    return () => {
      for (const end of current) end();
    };
  }, []);

  return useCallback(
    async task => {
      if (!isMounted()) return never();
      const end = useLoadingStore.getState().beginTask();
      running.current.add(end);
      try {
        return await task();
      } finally {
        end();
        running.current.delete(end);
        if (!isMounted()) await never();
      }
    },
    [isMounted],
  );
}

const never = () => new Promise<never>(() => {});
