import { CollapsibleHeaderContainer } from '@norvane/ui/src/page/CollapsibleHeaderContainer';
import type { ReactNode } from 'react';
import { useFormTitle } from '../forms/useFormTitle';
import { useGoBack } from '../useGoBack';
import { usePageContent } from '../usePageContent';
import { syncUserInfo } from '../user/syncUserInfo';
import { type UserInfo, useInfoStore } from '../user/useInfoStore';
import { LoadingAnimationOverlay } from '../widgets/LoadingAnimationOverlay';
import { NetworkErrorOverlay } from '../widgets/NetworkErrorOverlay';
import { tellsWaysToProve } from './waysToProve';

interface Props {
  title: string;
  /** Loads the profile from the cloud even if one is known already. */
  isFresh?: boolean;
  /** Whether a profile has what the page needs. By default: all ways to prove to own the account. */
  isKnown?: (user: UserInfo) => boolean;
  /** Gets the user as they were when the page opened, also after the page has changed them. */
  children: (user: UserInfo) => ReactNode;
}

/** Loads the user's profile before it draws a page that acts on it. */
export function KnownUser({ title, isFresh = false, isKnown = tellsWaysToProve, children }: Props) {
  const goBack = useGoBack();
  const titleLook = useFormTitle();
  const findKept = () => {
    const kept = useInfoStore.getState();
    return !isFresh && isKnown(kept) ? kept : undefined;
  };
  const { content: user, hasFailed } = usePageContent('KnownUser', () => loadUser(findKept), findKept);
  if (user) return children(user);
  return (
    <CollapsibleHeaderContainer title={title} {...titleLook} needScroll={false} onPressBack={goBack}>
      {hasFailed ? <NetworkErrorOverlay /> : <LoadingAnimationOverlay />}
    </CollapsibleHeaderContainer>
  );
}

/** Doesn't wait for the cloud when the phone app keeps enough of the user. */
function loadUser(findKept: () => UserInfo | undefined): Promise<UserInfo | null> {
  return new Promise(resolve => {
    const unsubscribe = useInfoStore.subscribe(() => {
      const kept = findKept();
      if (kept) resolve(kept);
    });
    syncUserInfo().then(told => {
      unsubscribe();
      resolve(told ?? findKept() ?? null);
    });
  });
}
