import { useNetworkState } from '@norvane/sdk/src/common/useNetworkState';
import type { NetInfoState } from '@react-native-community/netinfo';
import { useCallback, useState } from 'react';

/** Android also says "not connected" while it can't tell, with the type "unknown". */
export const isOffline = ({ type, isConnected }: NetInfoState) => isConnected === false && type !== 'unknown';

/** Whether the phone is without network. */
export function useIsOffline(): boolean {
  const [isWithout, setIsWithout] = useState(false);
  useNetworkState(useCallback((state: NetInfoState) => setIsWithout(isOffline(state)), []));
  return isWithout;
}
