import { useNetworkState } from '@norvane/sdk/src/common/useNetworkState';
import type { NetInfoState } from '@react-native-community/netinfo';
import { useCallback, useRef, useState } from 'react';

/** Whether the phone is without network. Once it is back, `load` gets what could not be had; it stays the same function. */
export function useIsOffline(load: () => void): boolean {
  const [isOffline, setIsOffline] = useState(false);
  // A network that is back before the page was drawn without it is back all the same.
  const wasOffline = useRef(false);
  useNetworkState(
    useCallback(
      ({ isConnected }: NetInfoState) => {
        const isLost = isConnected === false;
        setIsOffline(isLost);
        if (wasOffline.current && !isLost) load();
        wasOffline.current = isLost;
      },
      [load],
    ),
  );
  return isOffline;
}
