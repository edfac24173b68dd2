import { useReturn } from '@norvane/sdk/src/common/useReturn';
import { useEffect, useEffectEvent } from 'react';

/**
 * For what a page shows from a store: `load` fills that when the page opens, when `about` is another user or thing, and
 * when the network or the user is back: an iPhone drops requests while the user is in another app.
 */
export function useUpToDate(load: () => void, about?: unknown): void {
  const begin = useEffectEvent(load);
  // biome-ignore lint/correctness/useExhaustiveDependencies: another subject has other answers
  useEffect(() => {
    begin();
  }, [about]);
  useReturn(load);
}
