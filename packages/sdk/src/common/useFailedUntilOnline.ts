import type { NetInfoState } from '@react-native-community/netinfo';
import { useCallback, useEffect, useRef, useState } from 'react';
import { useNetworkState } from './useNetworkState';

type Failure = 'none' | 'lasting' | 'over';

/**
 * Whether a page lacks what it has to show. As soon as the phone has network again, that is worth another try: then it
 * no longer does. Each failure is drawn before, so that what shows in its place begins anew. A page that learns by other
 * means that the cloud answers calls `tryAgain`.
 */
export function useFailedUntilOnline(): [hasFailed: boolean, fail: () => void, tryAgain: () => void] {
  const [failure, setFailure] = useState<Failure>('none');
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
      setFailure(end);
    }, []),
  );
  useEffect(() => {
    // The request that got lost with the network can fail only when that is back.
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
