import { useEffect, useEffectEvent } from 'react';
import { sessionEndObservable } from './signedInUser';

/** Calls `onEnd` when the session ends. Drop the user's data there that the page itself holds. */
export function useSessionEnd(onEnd: () => void): void {
  const end = useEffectEvent(onEnd);
  useEffect(() => {
    const subscription = sessionEndObservable.subscribe(() => end());
    return () => subscription.unsubscribe();
  }, []);
}
