import { useEffect, useEffectEvent } from 'react';
import { BackHandler } from 'react-native';

/** Takes the phone's back key while there is a handler. One that answers false leaves the press to others. */
export function useBackKey(onPress: (() => unknown) | undefined): void {
  const press = useEffectEvent(() => onPress?.() !== false);
  const isUsed = onPress !== undefined;
  useEffect(() => {
    if (!isUsed) return undefined;
    const subscription = BackHandler.addEventListener('hardwareBackPress', () => press());
    return () => subscription.remove();
  }, [isUsed]);
}
