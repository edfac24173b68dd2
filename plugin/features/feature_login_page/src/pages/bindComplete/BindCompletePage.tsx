import { Text } from '@norvane/sdk/src/common/Text';
import { StyleSheet } from 'react-native';
import { useGetCodeClick } from '../../codes/useGetCodeClick';
import { useVerifyCodeSubmit } from '../../codes/useVerifyCodeSubmit';
import { ForgetPasswordType } from '../../shell/ForgetPasswordType';
import { LoginType } from '../../shell/LoginType';
import type { PageName } from '../../shell/PageName';
import { localizationStrings } from '../../shell/strings/localizationStrings';
import { useThemeStore } from '../../shell/theme/useThemeStore';
import { useUIService } from '../../shell/UIService';
import { usePageParameters } from '../../shell/usePageParameters';
import { AccountTitle } from '../../shell/widgets/AccountTitle';
import { CorvBackButton } from '../../shell/widgets/CorvBackButton';
import { CorvPage } from '../../shell/widgets/CorvPage';
import { CorvStrokeSubmitButton, CorvSubmitButton } from '../../shell/widgets/CorvSubmitButton';
import { WelcomeBlock } from '../../shell/widgets/WelcomeBlock';

/** The phone number or e-mail address to bind belongs to an account that has a third-party account already. */
export function BindCompletePage() {
  const route = usePageParameters<PageName.BindComplete>();
  const { type, username, code, getVerificationCodeParam, bindThirdPlatformParam } = route;
  const uiService = useUIService();
  const verifyCodeSubmit = useVerifyCodeSubmit(uiService);
  const { onLoginGetCodeClick } = useGetCodeClick(uiService);
  const { isPhoneType, region } = getVerificationCodeParam;
  const logIn = () => {
    if (code) verifyCodeSubmit(code, undefined, getVerificationCodeParam);
    // So far only a platform vouches for the address: the account itself wants a code.
    else if (region) onLoginGetCodeClick(isPhoneType, region, username);
  };

  const { colors, textStyle } = useThemeStore(store => store.theme);
  const { phone_has_bound, email_has_bound, bind_other_phone, bind_other_email } = localizationStrings;
  const [explanation, bindOther] =
    type === LoginType.PHONE ? [phone_has_bound, bind_other_phone] : [email_has_bound, bind_other_email];
  return (
    <CorvPage>
      <CorvBackButton />
      <WelcomeBlock />
      <AccountTitle account={username} margin={24} />
      <Text style={[textStyle.contentMedium, styles.text, { color: colors.text.level2 }]}>{explanation}</Text>
      <CorvSubmitButton
        title={localizationStrings.login_directly}
        layoutStyle={[styles.button, { marginTop: 20 }]}
        onBtnClick={logIn}
      />
      <CorvStrokeSubmitButton
        title={bindOther}
        layoutStyle={[styles.button, { marginTop: 12 }]}
        onBtnClick={() =>
          uiService.gotoForgetPasswordPage(
            isPhoneType ? ForgetPasswordType.BindPhone : ForgetPasswordType.BindEmail,
            bindThirdPlatformParam,
          )
        }
      />
    </CorvPage>
  );
}

const styles = StyleSheet.create({
  text: { marginTop: 56, marginHorizontal: 24 },
  button: { marginHorizontal: 24 },
});
