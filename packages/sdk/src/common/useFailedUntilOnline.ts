import type { NetInfoState } from '@react-native-community/netinfo';
import { useCallback, useEffect, useRef, useState } from 'react';
import { useNetworkState } from './useNetworkState';
import { useReturn } from './useReturn';

type Failure = 'none' | 'lasting' | 'over';

/**
 * Whether a page failed to load what it has to show. `hasFailed` turns false again as soon as the phone is back online,
 * or the user back in the phone app, so that the page tries once more. It is true for at least one render per failure:
 * that unmounts the failed content, which then starts afresh. Call `tryAgain` when something else shows that the cloud
 * can be reached again.
 */
export function useFailedUntilOnline(): [hasFailed: boolean, fail: () => void, tryAgain: () => void] {
  const [failure, setFailure] = useState<Failure>('none');
  const tryAgain = useCallback(() => setFailure(end), []);
  /** Whether the network or the user has come back since the last attempt began. */
  const isBack = useRef(false);
  const welcome = () => {
    isBack.current = true;
    tryAgain();
  };
  useReturn(welcome);
  const wasReachable = useRef(true);
  // A phone that was never offline can have changed to a better network.
  useNetworkState(
    useCallback(
      ({ isConnected, isInternetReachable }: NetInfoState) => {
        // When a phone goes offline, it may first report that it is connected but can't reach the internet.
        const getsWorse = wasReachable.current && isInternetReachable === false;
        wasReachable.current = isInternetReachable !== false;
        if (isConnected && !getsWorse) tryAgain();
      },
      [tryAgain],
    ),
  );
  useEffect(() => {
    // A request that was lost meanwhile may fail only after the return. Then it is worth another try at once.
    if (failure === 'none' || (failure === 'lasting' && !isBack.current)) return;
    isBack.current = false;
    setFailure('none');
  }, [failure]);
  return [failure !== 'none', useCallback(() => setFailure('lasting'), []), tryAgain];
}

const end = (failure: Failure): Failure => (failure === 'none' ? failure : 'over');
