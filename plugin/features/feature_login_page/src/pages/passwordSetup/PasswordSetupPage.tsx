import type { ResetPasswordParam } from '@norvane/sdk/src/account/ResetPasswordParam';
import { Text } from '@norvane/sdk/src/common/Text';
import { useTexts } from '@norvane/sdk/src/strings/useTexts';
import { InputValidateUtil } from '@norvane/sdk/src/text/InputValidateUtil';
import { submittedByReturn } from '@norvane/ui/src/input/submittedByReturn';
import type { Page } from '@norvane/ui/src/plugin/routes';
import { useFocusEffect } from '@react-navigation/native';
import { useCallback, useState } from 'react';
import { StyleSheet } from 'react-native';
import { useVerifyCodeSubmit } from '../../codes/useVerifyCodeSubmit';
import type { LoginRoutes } from '../../shell/PageName';
import { localizationStrings, say } from '../../shell/strings/localizationStrings';
import { useThemeStore } from '../../shell/theme/useThemeStore';
import { useUIService } from '../../shell/UIService';
import { CorvPage } from '../../shell/widgets/CorvPage';
import { CorvPasswordInput } from '../../shell/widgets/CorvPasswordInput';
import { CorvSubmitButton } from '../../shell/widgets/CorvSubmitButton';

/** Asks for a new password, either to replace a forgotten one or for an account without a password. */
export const PasswordSetupPage: Page<LoginRoutes, 'PasswordSetup'> = ({ route }) => {
  const { resetPasswordParam, getVerificationCodeParam, verificationCode = '' } = route.params;
  const texts = useTexts(localizationStrings);
  const uiService = useUIService();
  const verifyCodeSubmit = useVerifyCodeSubmit(uiService);
  const [password, setPassword] = useState('');
  const [passwordMasked, setPasswordMasked] = useState(true);
  const clear = useCallback(() => setPassword(''), []);
  // Cleared on blur, so also when another page opens on top.
  useFocusEffect(useCallback(() => clear, [clear]));

  const isComplete = InputValidateUtil.checkNewPassword(password);
  /** This also signs the user in. */
  const resetPassword = ({ isPhoneType, region, userName, code }: ResetPasswordParam) => {
    const { code: dialCode = '', abbr = '' } = region ?? {};
    uiService
      .signIn(account =>
        isPhoneType
          ? account.resetPasswordByPhone(dialCode, abbr, userName, password, code)
          : account.resetPasswordByEmail(abbr, userName, password, code),
      )
      .catch(uiService.showError);
  };
  const onDone = () => {
    if (!InputValidateUtil.checkPasswordFormat(password)) {
      uiService.showToast(say('illegal_password'));
    } else if (resetPasswordParam) {
      resetPassword(resetPasswordParam);
    } else if (getVerificationCodeParam) {
      verifyCodeSubmit(verificationCode, password, getVerificationCodeParam);
    }
  };

  const { colors, textStyle } = useThemeStore(store => store.theme);
  return (
    <CorvPage greets>
      <Text style={[textStyle.titleGroupLargeBold, styles.heading, { color: colors.text.level1 }]}>
        {`${texts.set_login_password} `}
      </Text>
      <CorvPasswordInput
        isNew
        {...submittedByReturn(onDone, isComplete)}
        password={password}
        passwordMasked={passwordMasked}
        layoutStyle={styles.password}
        onPasswordChanged={setPassword}
        onPasswordClear={clear}
        onPasswordMaskSwitch={() => setPasswordMasked(!passwordMasked)}
      />
      <Text style={[textStyle.contentSmall, styles.rule, { color: colors.text.level3 }]}>
        {texts.password_ruler}
      </Text>
      <CorvSubmitButton
        title={texts.done}
        btnDisable={!isComplete}
        layoutStyle={styles.done}
        onBtnClick={onDone}
      />
    </CorvPage>
  );
};

const styles = StyleSheet.create({
  heading: { marginTop: 56, marginHorizontal: 32 },
  password: { marginTop: 16, marginHorizontal: 24 },
  rule: { marginTop: 8, marginHorizontal: 44 },
  done: { marginTop: 81, marginHorizontal: 24 },
});
