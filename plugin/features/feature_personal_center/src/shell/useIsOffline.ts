import { useNetworkState } from '@norvane/sdk/src/common/useNetworkState';
import type { NetInfoState } from '@react-native-community/netinfo';
import { useCallback, useState } from 'react';

/** Whether the phone is without network. */
export function useIsOffline(): boolean {
  const [isOffline, setIsOffline] = useState(false);
  useNetworkState(
    useCallback(
      // Android also says "not connected" while it can't tell.
      ({ type, isConnected }: NetInfoState) => setIsOffline(isConnected === false && type !== 'unknown'),
      [],
    ),
  );
  return isOffline;
}
