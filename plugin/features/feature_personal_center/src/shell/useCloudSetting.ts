import { useIsMounted } from '@norvane/sdk/src/common/useIsMounted';
import { QXLog } from '@norvane/sdk/src/log/QXLog';
import { useState } from 'react';
import { alertFailure, reportFailure } from './errors/reportFailure';
import { useUpToDate } from './useUpToDate';

interface Setting<Choice> {
  refresh(): Promise<void>;
  choose(choice: Choice): Promise<void>;
}

/** What the log's lines begin with. */
interface Tags {
  readFailed: string;
  choiceFailed: string;
}

/**
 * Reads a `cloudSetting` when the page opens and when the network is back. Choices are saved even if the page closes.
 * Failures are told as long as it is open: the page behind it has nothing to do with them.
 */
export function useCloudSetting<Choice>(
  { refresh, choose }: Setting<Choice>,
  { readFailed, choiceFailed }: Tags,
) {
  const isMounted = useIsMounted();
  const [requests, setRequests] = useState(0);
  const [isRead, setIsRead] = useState(false);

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
    follow(refresh(), reportFailure, readFailed).then(() => setIsRead(true));
  });

  return {
    isBusy: requests > 0,
    /** Whether the first reading is over. Until then, the page shows defaults, and nothing can be chosen. */
    isRead,
    choose: (choice: Choice) => follow(choose(choice), alertFailure, choiceFailed),
  };
}
