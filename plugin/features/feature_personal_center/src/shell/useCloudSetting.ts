import { useIsMounted } from '@norvane/sdk/src/common/useIsMounted';
import { QXLog } from '@norvane/sdk/src/log/QXLog';
import { useState } from 'react';
import { useStore } from 'zustand';
import type { cloudSetting } from './cloudSetting';
import { alertFailure, reportFailure } from './errors/reportFailure';
import { useUpToDate } from './useUpToDate';

/** What the log's lines begin with. */
interface Tags {
  readFailed: string;
  choiceFailed: string;
}

/**
 * Reads a `cloudSetting` when the page opens and when the network or the user is back. Choices are saved even if the
 * page closes. Failures are told as long as it is open: the page behind it has nothing to do with them. That a known
 * value can't be read again is only logged.
 */
export function useCloudSetting<Value, Choice>(
  { store, refresh, choose }: ReturnType<typeof cloudSetting<Value, Choice>>,
  { readFailed, choiceFailed }: Tags,
) {
  const isMounted = useIsMounted();
  const [requests, setRequests] = useState(0);

  async function follow(request: Promise<void>, report: typeof reportFailure, tag: string): Promise<void> {
    setRequests(count => count + 1);
    try {
      await request;
    } catch (error) {
      (isMounted() ? report : QXLog.error)(tag, error);
    } finally {
      setRequests(count => count - 1);
    }
  }

  useUpToDate(() => {
    const reading = refresh();
    const isKnown = store.getState().value !== undefined;
    follow(reading, isKnown ? QXLog.error : reportFailure, readFailed);
  });

  return {
    /** Undefined until the cloud has answered. */
    value: useStore(store, setting => setting.value),
    isBusy: requests > 0,
    choose: (choice: Choice) => follow(choose(choice), alertFailure, choiceFailed),
  };
}
