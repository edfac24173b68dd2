import { lostConnection } from '@norvane/sdk/src/errors/lostConnection';
import { quick } from '@norvane/sdk/src/limits/limits';
import { withinLimit } from '@norvane/sdk/src/limits/withinLimit';
import { markSession } from '@norvane/sdk/src/session/markSession';
import { useTexts } from '@norvane/sdk/src/strings/useTexts';
import { LargeSecondaryButton } from '@norvane/ui/src/buttons/SecondaryButton';
import { usePageTask } from '@norvane/ui/src/feedback/usePageTask';
import { DefaultConfirmCancelDialog } from '@norvane/ui/src/overlay/Dialog';
import { spacing } from '@norvane/ui/src/theme/scales';
import NetInfo from '@react-native-community/netinfo';
import { StyleSheet } from 'react-native';
import { signOut } from '../../shell/authentication/signOut';
import { ProfileDetailPageClickEventID as Click } from '../../shell/clickEvents';
import { reportFailure } from '../../shell/errors/reportFailure';
import { useDialogs } from '../../shell/overlays/useDialogs';
import { localizationStrings } from '../../shell/strings/localizationStrings';
import { isOffline } from '../../shell/useIsOffline';

/** Signs the user out, after a question. That needs network: the cloud ends the session too. */
export function LogoutButton() {
  const { u_logout, u_logout_tips } = useTexts(localizationStrings);
  const dialogs = useDialogs<'question'>();
  const run = usePageTask();

  async function logout(): Promise<void> {
    const isSameUser = markSession();
    try {
      await run(async () => {
        if (isOffline(await withinLimit(NetInfo.fetch(), quick))) throw lostConnection();
        await signOut(isSameUser);
      });
    } catch (error) {
      reportFailure('LogoutButton', error);
    }
  }

  return (
    <>
      <LargeSecondaryButton
        title={u_logout}
        onPress={() => dialogs.open('question')}
        clickEvent={{ key: Click.profile_detail_logout }}
        containerStyle={styles.button}
      />
      <DefaultConfirmCancelDialog
        {...dialogs.propsOf('question')}
        content={u_logout_tips}
        primaryButtonCallback={{
          onPress: () => dialogs.close(logout),
          clickEvent: { key: Click.profile_detail_logout_dialog_confirm },
        }}
        secondaryButtonCallback={{
          onPress: () => dialogs.close(),
          clickEvent: { key: Click.profile_detail_logout_dialog_cancel },
        }}
      />
    </>
  );
}

const styles = StyleSheet.create({
  button: { marginHorizontal: spacing.spacing_16, marginTop: spacing.spacing_16 },
});
