import type { NetInfoState } from '@react-native-community/netinfo';
import { useCallback, useEffectEvent, useRef } from 'react';
import { useAppReturn } from './useAppReturn';
import { useNetworkState } from './useNetworkState';

/**
 * Calls `onReturn` whenever something may have changed elsewhere unnoticed: when the user comes back to the phone app, and
 * when the phone has network again. For that, it is connected again, or the internet can be reached again. A phone that
 * can't reach it may still reach the cloud, so that alone doesn't count as offline.
 */
export function useReturn(onReturn: () => void): void {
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
  useAppReturn(onReturn);
}
