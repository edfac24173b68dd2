import { useEffect, useEffectEvent } from 'react';
import { sessionEndObservable } from './signedInUser';

/** For what a page holds of the user: that goes with the session too. */
export function useSessionEnd(onEnd: () => void): void {
  const end = useEffectEvent(onEnd);
  useEffect(() => {
    const subscription = sessionEndObservable.subscribe(() => end());
    return () => subscription.unsubscribe();
  }, []);
}
