import type { Progress } from '@norvane/sdk/src/captcha/codeRequests';
import { useCallback, useRef } from 'react';
import { usePageTask } from './usePageTask';

/** Shows the loading overlay for requests of codes, except while the user solves the captcha. It goes with the page. */
export function useProgress(): Progress {
  const run = usePageTask();
  const stop = useRef(() => {});
  return useCallback(
    isWaiting => {
      stop.current();
      if (!isWaiting) return;
      run(
        () =>
          new Promise<void>(resolve => {
            stop.current = resolve;
          }),
      );
    },
    [run],
  );
}
