import { useNetworkState } from '@norvane/sdk/src/common/useNetworkState';
import type { NetInfoState } from '@react-native-community/netinfo';
import { useCallback, useEffect, useRef, useState } from 'react';

/** Whether a page lacks what it has to show. As soon as the phone has network again, that is worth another try. */
export function useFailedUntilOnline(): [hasFailed: boolean, fail: () => void] {
  const [hasFailed, setHasFailed] = useState(false);
  /** During the try that is under way. */
  const network = useRef<'steady' | 'lost' | 'back'>('steady');
  const wasReachable = useRef(true);
  useNetworkState(
    useCallback(({ isConnected, isInternetReachable }: NetInfoState) => {
      // On the way offline, phones first tell that they are connected and reach nothing any longer.
      const getsWorse = wasReachable.current && isInternetReachable === false;
      wasReachable.current = isInternetReachable !== false;
      if (isConnected === false) network.current = 'lost';
      if (!isConnected || getsWorse) return;
      if (network.current === 'lost') network.current = 'back';
      setHasFailed(false);
    }, []),
  );
  useEffect(() => {
    if (network.current !== 'back') return;
    network.current = 'steady';
    // The request that got lost with the network failed only when that was back.
    if (hasFailed) setHasFailed(false);
  }, [hasFailed]);
  return [hasFailed, useCallback(() => setHasFailed(true), [])];
}
