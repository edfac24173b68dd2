import { useFailedUntilOnline } from '@norvane/sdk/src/common/useFailedUntilOnline';
import { QXLog } from '@norvane/sdk/src/log/QXLog';
import { useEffect, useEffectEvent, useState } from 'react';

/**
 * Loads what a page has nothing to show without. If `first` provides it, nothing is asked. After a failure, which `ask`
 * can also report by null, the next try waits for the network or for the user's return to the phone app.
 */
export function usePageContent<Content>(
  name: string,
  ask: () => Promise<Content | null>,
  first?: () => Content | undefined,
) {
  const [hasFailed, fail] = useFailedUntilOnline();
  const [content, setContent] = useState(first);
  const question = useEffectEvent(ask);
  const isWanted = content === undefined && !hasFailed;
  useEffect(() => {
    if (!isWanted) return;
    question().then(
      told => (told === null ? fail() : setContent(() => told)),
      error => {
        QXLog.error(name, error);
        fail();
      },
    );
  }, [isWanted, name, fail]);
  return { content, hasFailed, setContent, reload: () => setContent(undefined) };
}
