import { useCallback, useEffect, useRef } from 'react';
import { useLoadingStore } from './useLoadingStore';

export type RunPageTask = <Result>(task: () => Promise<Result>) => Promise<Result>;

/**
 * Runs the tasks of one page under the loading overlay. Once the page is gone, so is the overlay, and the promise stays
 * open: what would follow, a message or another page, is dropped together with the page.
 */
export function usePageTask(): RunPageTask {
  const page = useRef({ isOpen: true, running: new Set<() => void>() });
  useEffect(() => {
    const { current } = page;
    current.isOpen = true;
    return () => {
      current.isOpen = false;
      for (const end of current.running) end();
    };
  }, []);

  return useCallback(async task => {
    const { current } = page;
    if (!current.isOpen) return never();
    const end = useLoadingStore.getState().beginTask();
    current.running.add(end);
    try {
      return await task();
    } finally {
      end();
      current.running.delete(end);
      if (!current.isOpen) await never();
    }
  }, []);
}

const never = () => new Promise<never>(() => {});
