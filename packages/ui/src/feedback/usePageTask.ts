import { useIsMounted } from '@norvane/sdk/src/common/useIsMounted';
import { markSession } from '@norvane/sdk/src/session/markSession';
import { useCallback, useEffect, useRef } from 'react';
import { useLoadingStore } from './useLoadingStore';

export type RunPageTask = <Result>(task: () => Promise<Result>) => Promise<Result>;

/**
 * Runs the tasks of a page under the loading overlay. When the page closes, the overlay disappears and the returned
 * promise never settles. So the code after it, which would show a message or open another page, doesn't run any more.
 * `tellLate` gets what fails after that, if the same user is still signed in.
 */
export function usePageTask(tellLate?: (error: unknown) => void): RunPageTask {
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
      const isSameUser = markSession();
      const end = useLoadingStore.getState().beginTask();
      running.current.add(end);
      try {
        return await task();
      } catch (error) {
        if (!isMounted() && isSameUser()) tellLate?.(error);
        throw error;
      } finally {
        end();
        running.current.delete(end);
        if (!isMounted()) await never();
      }
    },
    [isMounted, tellLate],
  );
}

const never = () => new Promise<never>(() => {});
