import type { Page } from '@norvane/ui/src/plugin/routes';
import { useMallProfile } from '../../shell/mallProfile/useMallProfile';
import type { ProfileRoutes } from '../../shell/routes';
import { syncUserInfo } from '../../shell/user/syncUserInfo';
import { useUpToDate } from '../../shell/useUpToDate';
import { PageBody } from '../../shell/widgets/PageBody';
import { FieldList } from './FieldList';
import { ProfileDetailHeader } from './header/ProfileDetailHeader';
import { LogoutButton } from './LogoutButton';

/** The user's account: who they are, how they are reached and how they sign in. */
export const ProfileDetailPage: Page<ProfileRoutes, 'QXProfileDetail'> = () => {
  useUpToDate(syncUserInfo);
  useMallProfile();
  return (
    <PageBody>
      <ProfileDetailHeader />
      <FieldList />
      <LogoutButton />
    </PageBody>
  );
};
