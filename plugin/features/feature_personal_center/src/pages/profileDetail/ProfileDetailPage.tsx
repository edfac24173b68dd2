import { useReturn } from '@norvane/sdk/src/common/useReturn';
import { CollapsibleHeaderContainer } from '@norvane/ui/src/page/CollapsibleHeaderContainer';
import type { Page } from '@norvane/ui/src/plugin/routes';
import { spacing } from '@norvane/ui/src/theme/scales';
import { useQXSafeAreaInsets } from '@norvane/ui/src/theme/useQXSafeAreaInsets';
import { useFocusEffect } from '@react-navigation/native';
import { useMallProfile } from '../../shell/mallProfile/useMallProfile';
import type { ProfileRoutes } from '../../shell/routes';
import { syncUserInfo } from '../../shell/user/syncUserInfo';
import { FieldList } from './FieldList';
import { ProfileDetailHeader } from './header/ProfileDetailHeader';
import { LogoutButton } from './LogoutButton';

/** The user's account: who they are, how they are reached and how they sign in. The name stands in place of a title. */
export const ProfileDetailPage: Page<ProfileRoutes, 'QXProfileDetail'> = () => {
  const { bottom } = useQXSafeAreaInsets();
  // Also when the user comes back from another page: meanwhile, the account may have been changed on another phone.
  useFocusEffect(readProfile);
  useReturn(readProfile);
  useMallProfile();
  return (
    <CollapsibleHeaderContainer
      showHomeTitle={false}
      onPressBackClickEventState={null}
      contentContainerStyle={{ paddingTop: spacing.spacing_8, paddingBottom: bottom + 34 }}
    >
      <ProfileDetailHeader />
      <FieldList />
      <LogoutButton />
    </CollapsibleHeaderContainer>
  );
};

const readProfile = () => void syncUserInfo();
