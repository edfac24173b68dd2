import { CollapsibleHeaderContainer } from '@norvane/ui/src/page/CollapsibleHeaderContainer';
import { type ReactNode, useEffect, useState } from 'react';
import { useFormTitle } from '../forms/useFormTitle';
import { useFailedUntilOnline } from '../useFailedUntilOnline';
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

/** Nothing acts on a profile that hasn't been read. */
export function KnownUser({ title, isFresh = false, children }: Props) {
  const goBack = useGoBack();
  const titleLook = useFormTitle();
  const [hasFailed, fail] = useFailedUntilOnline();
  const [user, setUser] = useState<UserInfo | undefined>(() => {
    const kept = useInfoStore.getState();
    return !isFresh && tellsWaysToProve(kept) ? kept : undefined;
  });
  const isMissing = !user && !hasFailed;
  useEffect(() => {
    if (!isMissing) return;
    syncUserInfo().then(told => (told?.hasPassword === undefined ? fail() : setUser(told)));
  }, [isMissing, fail]);
  if (user) return children(user);
  return (
    <CollapsibleHeaderContainer title={title} {...titleLook} needScroll={false} onPressBack={goBack}>
      {hasFailed ? <NetworkErrorOverlay /> : <LoadingAnimationOverlay />}
    </CollapsibleHeaderContainer>
  );
}
