import { useNetworkState } from '@norvane/sdk/src/common/useNetworkState';
import type { NetInfoState } from '@react-native-community/netinfo';
import { useCallback, useState } from 'react';

/** Whether a page lacks what it has to show. As soon as the phone has network again, that is worth another try. */
export function useFailedUntilOnline(): [hasFailed: boolean, fail: () => void] {
  const [hasFailed, setHasFailed] = useState(false);
  useNetworkState(
    useCallback(({ isConnected }: NetInfoState) => {
      if (isConnected) setHasFailed(false);
    }, []),
  );
  return [hasFailed, useCallback(() => setHasFailed(true), [])];
}
