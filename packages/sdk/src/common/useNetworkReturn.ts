import type { NetInfoState } from '@react-native-community/netinfo';
import { useCallback, useEffectEvent, useRef } from 'react';
import { useNetworkState } from './useNetworkState';

/**
 * Calls `onReturn` whenever the phone has network again: it is connected again, or the internet can be reached again.
 * A phone that can't reach it may still reach the cloud, so that alone doesn't count as offline.
 */
export function useNetworkReturn(onReturn: () => void): void {
  const welcome = useEffectEvent(onReturn);
  const last = useRef<NetInfoState>(undefined);
  useNetworkState(
    useCallback(state => {
      const before = last.current;
      last.current = state;
      const isReachedAgain = before?.isInternetReachable === false && state.isInternetReachable !== false;
      if (state.isConnected !== false && (before?.isConnected === false || isReachedAgain)) welcome();
    }, []),
  );
}
