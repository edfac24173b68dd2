import { useNetworkState } from '@norvane/sdk/src/common/useNetworkState';
import type { NetInfoState } from '@react-native-community/netinfo';
import { useCallback, useEffect, useRef, useState } from 'react';

const tryAgain = (state: { hasFailed: boolean; tries: number }) =>
  state.hasFailed ? { hasFailed: false, tries: state.tries + 1 } : state;

/**
 * Whether a page lacks what it has to show. As soon as the phone has network again, that is worth another try. The tries
 * are counted, since the network can be back before a page has drawn that one failed.
 */
export function useFailedUntilOnline(): [hasFailed: boolean, fail: () => void, tries: number] {
  const [{ hasFailed, tries }, setState] = useState({ hasFailed: false, tries: 0 });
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
      setState(tryAgain);
    }, []),
  );
  useEffect(() => {
    if (network.current !== 'back') return;
    network.current = 'steady';
    // The request that got lost with the network failed only when that was back.
    if (hasFailed) setState(tryAgain);
  }, [hasFailed]);
  return [hasFailed, useCallback(() => setState(state => ({ ...state, hasFailed: true })), []), tries];
}
