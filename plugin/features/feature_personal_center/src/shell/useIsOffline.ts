import { useNetworkState } from '@norvane/sdk/src/common/useNetworkState';
import type { NetInfoState } from '@react-native-community/netinfo';
import { useCallback, useEffect, useRef, useState } from 'react';

/** Whether the phone is without network. Once it is back, `load` gets what could not be had; it stays the same function. */
export function useIsOffline(load: () => void): boolean {
  const [isOffline, setIsOffline] = useState(false);
  useNetworkState(useCallback((state: NetInfoState) => setIsOffline(state.isConnected === false), []));
  const wasOffline = useRef(false);
  useEffect(() => {
    if (wasOffline.current && !isOffline) load();
    wasOffline.current = isOffline;
  }, [isOffline, load]);
  return isOffline;
}
