import { useNetworkState } from '@norvane/sdk/src/common/useNetworkState';
import type { NetInfoState } from '@react-native-community/netinfo';
import { useCallback, useRef } from 'react';

/** Loads again what could not be had without network. `load` stays the same function. */
export function useBackOnline(load: () => void): void {
  const wasOffline = useRef(false);
  useNetworkState(
    useCallback(
      ({ isConnected }: NetInfoState) => {
        if (isConnected && wasOffline.current) load();
        wasOffline.current = isConnected === false;
      },
      [load],
    ),
  );
}
