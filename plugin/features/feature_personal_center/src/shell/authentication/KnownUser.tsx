import { useNetworkState } from '@norvane/sdk/src/common/useNetworkState';
import { CollapsibleHeaderContainer } from '@norvane/ui/src/page/CollapsibleHeaderContainer';
import type { NetInfoState } from '@react-native-community/netinfo';
import { type ReactNode, useCallback, useState } from 'react';
import { useGoBack } from '../useGoBack';
import { syncUserInfo } from '../user/syncUserInfo';
import { type UserInfo, useInfoStore } from '../user/useInfoStore';
import { LoadingAnimationOverlay } from '../widgets/LoadingAnimationOverlay';
import { NetworkErrorOverlay } from '../widgets/NetworkErrorOverlay';
import { tellsWaysToProve } from './waysToProve';

interface Props {
  title: string;
  /** What the phone keeps of the user isn't enough: only the cloud knows. */
  isFresh?: boolean;
  /** The user stays as they were when the page opened, whatever the page changes. */
  children: (user: UserInfo) => ReactNode;
}

/** Nothing acts on a profile that hasn't been read. Without network it is read as soon as there is one. */
export function KnownUser({ title, isFresh = false, children }: Props) {
  const goBack = useGoBack();
  const [hasFailed, setHasFailed] = useState(false);
  const [user, setUser] = useState<UserInfo | undefined>(() => {
    const kept = useInfoStore.getState();
    return !isFresh && tellsWaysToProve(kept) ? kept : undefined;
  });
  const isKnown = user !== undefined;
  const read = useCallback(
    async ({ isConnected }: NetInfoState) => {
      if (isKnown) return;
      const told = isConnected === false ? undefined : await syncUserInfo();
      if (told?.hasPassword === undefined) setHasFailed(true);
      else setUser(known => known ?? told);
    },
    [isKnown],
  );
  useNetworkState(read);
  if (user) return children(user);
  return (
    <CollapsibleHeaderContainer title={title} needScroll={false} onPressBack={goBack}>
      {hasFailed ? <NetworkErrorOverlay /> : <LoadingAnimationOverlay />}
    </CollapsibleHeaderContainer>
  );
}
