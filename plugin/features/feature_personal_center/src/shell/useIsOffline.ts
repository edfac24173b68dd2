import { useNetworkState } from '@norvane/sdk/src/common/useNetworkState';
import { useTimer } from '@norvane/sdk/src/common/useTimer';
import { quick } from '@norvane/sdk/src/limits/limits';
import type { NetInfoState } from '@react-native-community/netinfo';
import { useCallback, useEffect, useState } from 'react';

/** Android also says "not connected" while it can't tell, with the type "unknown". */
export const isOffline = ({ type, isConnected }: NetInfoState) => isConnected === false && type !== 'unknown';

/**
 * Whether the phone is without network. While the page loads what the phone app may know all the same, that only counts
 * after a moment.
 */
export function useIsOffline(isLoading = false): boolean {
  const [isWithout, setIsWithout] = useState(false);
  const [isLate, setIsLate] = useState(false);
  const patience = useTimer();
  useEffect(() => patience.start(() => setIsLate(true), quick.within), [patience]);
  useNetworkState(useCallback((state: NetInfoState) => setIsWithout(isOffline(state)), []));
  return isWithout && (isLate || !isLoading);
}
