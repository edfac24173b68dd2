import { VerifyCodeRequestType } from '@norvane/sdk/src/account/VerifyCodeRequestType';
import { Text } from '@norvane/sdk/src/common/Text';
import { useTexts } from '@norvane/sdk/src/strings/useTexts';
import type { Page } from '@norvane/ui/src/plugin/routes';
import { StyleSheet } from 'react-native';
import { useGetCodeClick } from '../../codes/useGetCodeClick';
import { useVerifyCodeSubmit } from '../../codes/useVerifyCodeSubmit';
import { ForgetPasswordType } from '../../shell/ForgetPasswordType';
import type { LoginRoutes } from '../../shell/PageName';
import { localizationStrings } from '../../shell/strings/localizationStrings';
import { useThemeStore } from '../../shell/theme/useThemeStore';
import { useUIService } from '../../shell/UIService';
import { AccountTitle } from '../../shell/widgets/AccountTitle';
import { CorvPage } from '../../shell/widgets/CorvPage';
import { CorvStrokeSubmitButton, CorvSubmitButton } from '../../shell/widgets/CorvSubmitButton';

/**
 * Shown when the phone number or e-mail address belongs to an account that is already linked to another third-party
 * account.
 */
export const BindCompletePage: Page<LoginRoutes, 'BindComplete'> = ({ route }) => {
  const { code, getVerificationCodeParam, bindThirdPlatformParam } = route.params;
  const uiService = useUIService();
  const verifyCodeSubmit = useVerifyCodeSubmit(uiService);
  const { getCode } = useGetCodeClick(uiService);
  const { isPhoneType, region, userName } = getVerificationCodeParam;
  const logIn = () => {
    if (code) verifyCodeSubmit(code, undefined, getVerificationCodeParam);
    // So far, only the third-party platform has confirmed the e-mail address. Signing in to the existing account needs
    // a code.
    else getCode({ codeType: VerifyCodeRequestType.LOGIN, isPhoneType, region, userName });
  };

  const { colors, textStyle } = useThemeStore(store => store.theme);
  const texts = useTexts(localizationStrings);
  const [explanation, bindOther] = isPhoneType
    ? [texts.phone_has_bound, texts.bind_other_phone]
    : [texts.email_has_bound, texts.bind_other_email];
  return (
    <CorvPage greets>
      <AccountTitle account={userName} margin={24} />
      <Text style={[textStyle.contentMedium, styles.text, { color: colors.text.level2 }]}>{explanation}</Text>
      <CorvSubmitButton
        title={texts.login_directly}
        layoutStyle={[styles.button, { marginTop: 20 }]}
        onBtnClick={logIn}
      />
      <CorvStrokeSubmitButton
        title={bindOther}
        layoutStyle={[styles.button, { marginTop: 12 }]}
        onBtnClick={() =>
          uiService.goTo('ForgetPassword', {
            type: isPhoneType ? ForgetPasswordType.BindPhone : ForgetPasswordType.BindEmail,
            bindThirdPlatformParam,
          })
        }
      />
    </CorvPage>
  );
};

const styles = StyleSheet.create({
  text: { marginTop: 56, marginHorizontal: 24 },
  button: { marginHorizontal: 24 },
});
