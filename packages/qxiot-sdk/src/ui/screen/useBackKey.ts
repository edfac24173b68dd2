import { useEffect, useEffectEvent } from 'react';
import { BackHandler } from 'react-native';

/** Handles the phone's back key. If `onPress` returns false, the next handler gets the press. */
export function useBackKey(onPress: (() => unknown) | undefined): void {
  const press = useEffectEvent(() => onPress?.() !== false);
  const isUsed = onPress !== undefined;
  useEffect(() => {
    if (!isUsed) return undefined;
    const subscription = BackHandler.addEventListener('hardwareBackPress', () => press());
    return () => subscription.remove();
  }, [isUsed]);
}
