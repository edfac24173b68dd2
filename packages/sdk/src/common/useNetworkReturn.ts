import type { NetInfoState } from '@react-native-community/netinfo';
import { useCallback, useEffectEvent, useRef } from 'react';
import { useNetworkState } from './useNetworkState';

/** Calls `onReturn` whenever the phone has network again. */
export function useNetworkReturn(onReturn: () => void): void {
  const welcome = useEffectEvent(onReturn);
  const wasOffline = useRef(false);
  useNetworkState(
    useCallback(({ isConnected }: NetInfoState) => {
      const isOffline = isConnected === false;
      if (wasOffline.current && !isOffline) welcome();
      wasOffline.current = isOffline;
    }, []),
  );
}
