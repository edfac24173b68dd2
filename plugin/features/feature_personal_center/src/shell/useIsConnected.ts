import { useNetworkState } from '@norvane/sdk/src/common/useNetworkState';
import type { NetInfoState } from '@react-native-community/netinfo';
import { useCallback, useState } from 'react';

/** Whether the phone has network, which it is taken to have until it says otherwise. */
export function useIsConnected(): boolean {
  const [isConnected, setIsConnected] = useState(true);
  useNetworkState(useCallback((state: NetInfoState) => setIsConnected(state.isConnected !== false), []));
  return isConnected;
}
