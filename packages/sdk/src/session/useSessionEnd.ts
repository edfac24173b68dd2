import { useEffect, useEffectEvent } from 'react';
import type { ObservedValueOf } from 'rxjs';
import { sessionEndObservable } from './signedInUser';

/** Calls `onEnd` when the session ends. Drop the user's data there that the page itself holds. */
export function useSessionEnd(onEnd: (ended: ObservedValueOf<typeof sessionEndObservable>) => void): void {
  const end = useEffectEvent(onEnd);
  useEffect(() => {
    const subscription = sessionEndObservable.subscribe(ended => end(ended));
    return () => subscription.unsubscribe();
  }, []);
}
