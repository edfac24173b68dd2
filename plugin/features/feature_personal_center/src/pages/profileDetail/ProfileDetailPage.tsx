import type { Page } from '@norvane/ui/src/plugin/routes';
import { useEffect } from 'react';
import { syncMallUserProfile } from '../../shell/mallProfile/mallUserProfile';
import type { ProfileRoutes } from '../../shell/routes';
import { syncUserInfo } from '../../shell/user/syncUserInfo';
import { isChinaMainload, useInfoStore } from '../../shell/user/useInfoStore';
import { useKnownUser } from '../../shell/user/useUid';
import { PageBody } from '../../shell/widgets/PageBody';
import { FieldList } from './FieldList';
import { ProfileDetailHeader } from './header/ProfileDetailHeader';
import { LogoutButton } from './LogoutButton';

/** The user's account: who they are, how they are reached and how they sign in. */
export const ProfileDetailPage: Page<ProfileRoutes, 'QXProfileDetail'> = () => {
  const isInChina = useInfoStore(isChinaMainload);
  const uid = useKnownUser();
  useEffect(() => void syncUserInfo(), []);
  useEffect(() => {
    if (isInChina && uid) syncMallUserProfile(uid);
  }, [isInChina, uid]);
  return (
    <PageBody>
      <ProfileDetailHeader />
      <FieldList />
      <LogoutButton />
    </PageBody>
  );
};
