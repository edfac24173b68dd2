import { full } from '@norvane/sdk/src/composition/editions/full';
import { getUserAuthService } from '@norvane/sdk/src/composition/getUserAuthService';
import { useTexts } from '@norvane/sdk/src/strings/useTexts';
import { LargePrimaryButton } from '@norvane/ui/src/buttons/PrimaryButton';
import { usePageTask } from '@norvane/ui/src/feedback/usePageTask';
import { StyleSheet } from 'react-native';
import { useSafeAreaInsets } from 'react-native-safe-area-context';
import { endSession } from '../../shell/authentication/endSession';
import { useAlertFailure } from '../../shell/errors/useAlertFailure';
import { alertView } from '../../shell/overlays/alertStore';
import { localizationStrings, say } from '../../shell/strings/localizationStrings';
import { useColors } from '../../shell/theme/ThemeStore';

/** Takes back the consent to the agreements, once the user has confirmed it. */
export function RevokeButton() {
  const texts = useTexts(localizationStrings);
  const { mainBlue, mainWhiteColor } = useColors();
  const { bottom } = useSafeAreaInsets();
  const runTask = usePageTask();
  const tellFailure = useAlertFailure();
  /** Nobody can stay signed in without this consent, so the user is signed out as well. */
  const revokeConsent = () =>
    endSession(
      () => getUserAuthService(full).cancelAgreementAndPolicy(),
      error => tellFailure('cancelAgreementAndPolicy', error),
    );
  const askFirst = () =>
    alertView.customAlert({
      title: say('qx_sign_in_agreement_cancel_sign_alert_title'),
      message: say('qx_sign_in_agreement_cancel_sign_alert_desc'),
      confirmTitle: say('u_confirm_revocation'),
      onConfirm: () => runTask(revokeConsent),
    });
  return (
    <LargePrimaryButton
      title={texts.u_revoke_authorization}
      titleStyle={{ color: mainWhiteColor }}
      containerStyle={[styles.button, { backgroundColor: mainBlue, marginBottom: bottom + 16 }]}
      onPress={askFirst}
    />
  );
}

const styles = StyleSheet.create({ button: { marginHorizontal: 16, marginTop: 16 } });
