import { useEffect, useEffectEvent } from 'react';
import { AppState } from 'react-native';

/** Calls `onReturn` whenever the user comes back to the phone app from elsewhere. */
export function useAppReturn(onReturn: () => void): void {
  const welcome = useEffectEvent(onReturn);
  useEffect(() => {
    const following = AppState.addEventListener('change', state => {
      if (state === 'active') welcome();
    });
    return () => following.remove();
  }, []);
}
