import { useEffect, useEffectEvent, useState } from 'react';
import { logFailure } from './errors/logFailure';
import { useFailedUntilOnline } from './useFailedUntilOnline';

/** What a page has nothing to show without. When it can't be had, it is asked for again as soon as there is network. */
export function usePageContent<Content>(
  name: string,
  ask: () => Promise<Content | null>,
): { content: Content | undefined; hasFailed: boolean } {
  const [hasFailed, fail] = useFailedUntilOnline();
  const [content, setContent] = useState<Content>();
  const question = useEffectEvent(ask);
  const isMissing = content === undefined && !hasFailed;
  useEffect(() => {
    if (!isMissing) return;
    question().then(
      told => (told === null ? fail() : setContent(() => told)),
      error => {
        logFailure(name, error);
        fail();
      },
    );
  }, [isMissing, name, fail]);
  return { content, hasFailed };
}
