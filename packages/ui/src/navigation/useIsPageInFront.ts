import { NavigationContext } from '@react-navigation/native';
import { useCallback, useContext, useSyncExternalStore } from 'react';

/** Whether no other page covers the one with this component. Always true outside of pages. */
export function useIsPageInFront(): boolean {
  const navigation = useContext(NavigationContext);
  const follow = useCallback(
    (onChange: () => void) => {
      const stops = (['focus', 'blur'] as const).map(event => navigation?.addListener(event, onChange));
      return () => {
        for (const stop of stops) stop?.();
      };
    },
    [navigation],
  );
  return useSyncExternalStore(follow, () => navigation?.isFocused() ?? true);
}
