import type { NetInfoState } from '@react-native-community/netinfo';
import { useCallback, useEffect, useRef, useState } from 'react';
import { useNetworkState } from './useNetworkState';

type Failure = 'none' | 'lasting' | 'over';

/**
 * Whether a page failed to load what it has to show. `hasFailed` turns false again as soon as the phone is back online,
 * so that the page tries once more. It is true for at least one render per failure: that unmounts the failed content,
 * which then starts afresh. Call `tryAgain` when something else shows that the cloud can be reached again.
 */
export function useFailedUntilOnline(): [hasFailed: boolean, fail: () => void, tryAgain: () => void] {
  const [failure, setFailure] = useState<Failure>('none');
  /** What has happened to the network since the last attempt began. */
  const network = useRef<'steady' | 'lost' | 'back'>('steady');
  const wasReachable = useRef(true);
  useNetworkState(
    useCallback(({ isConnected, isInternetReachable }: NetInfoState) => {
      // When a phone goes offline, it may first report that it is connected but can't reach the internet.
      const getsWorse = wasReachable.current && isInternetReachable === false;
      wasReachable.current = isInternetReachable !== false;
      if (isConnected === false) network.current = 'lost';
      if (!isConnected || getsWorse) return;
      if (network.current === 'lost') network.current = 'back';
      setFailure(end);
    }, []),
  );
  useEffect(() => {
    // A request that was lost with the network may fail only after the network is back. Then it is worth another try at
    // once.
    if (failure === 'none' || (failure === 'lasting' && network.current !== 'back')) return;
    network.current = 'steady';
    setFailure('none');
  }, [failure]);
  return [
    failure !== 'none',
    useCallback(() => setFailure('lasting'), []),
    useCallback(() => setFailure(end), []),
  ];
}

const end = (failure: Failure): Failure => (failure === 'none' ? failure : 'over');
