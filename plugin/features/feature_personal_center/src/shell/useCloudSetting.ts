import { useIsMounted } from '@norvane/sdk/src/common/useIsMounted';
import { attempt } from '@norvane/sdk/src/log/attempt';
import { QXLog } from '@norvane/sdk/src/log/QXLog';
import { useState } from 'react';
import { useStore } from 'zustand';
import type { cloudSetting } from './cloudSetting';
import { reportFailure } from './errors/reportFailure';
import { useAlertFailure } from './errors/useAlertFailure';
import { useUpToDate } from './useUpToDate';

/** What the log's lines begin with. */
interface Tags {
  readFailed: string;
  choiceFailed: string;
}

/**
 * Reads a `cloudSetting` when the page opens and when the network or the user is back. Choices are saved even if the
 * page closes, and whoever made one that can't be saved is told also then: it is taken back. That the value can't be
 * read is only told while the page is open and doesn't know it.
 */
export function useCloudSetting<Value, Choice>(
  { store, refresh, choose }: ReturnType<typeof cloudSetting<Value, Choice>>,
  { readFailed, choiceFailed }: Tags,
) {
  const isMounted = useIsMounted();
  const tellRefusal = useAlertFailure();
  const [requests, setRequests] = useState(0);

  async function follow(request: Promise<void>, report: (error: unknown) => void): Promise<void> {
    setRequests(count => count + 1);
    try {
      await request;
    } catch (error) {
      report(error);
    } finally {
      setRequests(count => count - 1);
    }
  }

  useUpToDate(() => {
    const reading = refresh();
    // What is known stays usable meanwhile.
    if (store.getState().value !== undefined) attempt(readFailed, reading);
    else follow(reading, error => (isMounted() ? reportFailure : QXLog.error)(readFailed, error));
  });

  return {
    /** Undefined until the cloud has answered. */
    value: useStore(store, setting => setting.value),
    isBusy: requests > 0,
    choose: (choice: Choice) => follow(choose(choice), error => tellRefusal(choiceFailed, error)),
  };
}
