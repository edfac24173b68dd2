import { useNetworkState } from '@norvane/sdk/src/common/useNetworkState';
import type { NetInfoState } from '@react-native-community/netinfo';
import { useCallback, useEffectEvent, useRef, useState } from 'react';

/** Whether the phone is without network. Once it is back, `load` gets what could not be had. */
export function useIsOffline(load: () => void): boolean {
  const [isOffline, setIsOffline] = useState(false);
  const loadAgain = useEffectEvent(load);
  // Not read from the state: the network can be back before that has changed.
  const wasOffline = useRef(false);
  useNetworkState(
    useCallback(({ isConnected }: NetInfoState) => {
      const isLost = isConnected === false;
      setIsOffline(isLost);
      if (wasOffline.current && !isLost) loadAgain();
      wasOffline.current = isLost;
    }, []),
  );
  return isOffline;
}
