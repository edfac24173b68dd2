import { Text } from '@norvane/sdk/src/common/Text';
import { useFocusEffect } from '@react-navigation/native';
import { useCallback } from 'react';
import { StyleSheet } from 'react-native';
import type { PageName } from '../../app/PageName';
import { useUIService } from '../../app/UIService';
import { usePageParameters } from '../../app/usePageParameters';
import { localizationStrings } from '../../strings/localizationStrings';
import { useThemeStore } from '../../theme/useThemeStore';
import { CorvPasswordInput } from '../../widgets/CorvPasswordInput';
import { CorvSubmitButton } from '../../widgets/CorvSubmitButton';
import { SignInPage } from '../../widgets/SignInPage';
import { namePassChecker } from '../login/namePassChecker';
import { useVerifyCodeSubmit } from '../verifyCode/useVerifyCodeSubmit';
import { usePasswordSetupStore } from './usePasswordSetupStore';
import { useResetPasswordClick } from './useResetPasswordClick';

/** Takes a new password: to replace a forgotten one, or for an account that has none yet. */
export function PasswordSetupPage() {
  const route = usePageParameters<PageName.PasswordSetup>();
  const { resetPasswordParam, getVerificationCodeParam, verificationCode = '' } = route;
  const uiService = useUIService();
  const onResetPasswordClick = useResetPasswordClick(uiService);
  const verifyCodeSubmit = useVerifyCodeSubmit(uiService);
  const { password, btnSubmitDisable, onPasswordClear, ...field } = usePasswordSetupStore();
  // A password that was typed is gone when the page is left, also for another above it.
  useFocusEffect(useCallback(() => onPasswordClear, [onPasswordClear]));

  const onDone = () => {
    if (!namePassChecker.checkPasswordFormat(password)) {
      uiService.showToast(localizationStrings.illegal_password);
    } else if (resetPasswordParam) {
      onResetPasswordClick(resetPasswordParam, password);
    } else if (getVerificationCodeParam) {
      verifyCodeSubmit(verificationCode, password, getVerificationCodeParam);
    }
  };

  const { colors, textStyle } = useThemeStore(store => store.theme);
  return (
    <SignInPage>
      <Text style={[textStyle.titleGroupLargeBold, styles.heading, { color: colors.text.level1 }]}>
        {`${localizationStrings.set_login_password} `}
      </Text>
      <CorvPasswordInput
        password={password}
        passwordMasked={field.passwordMasked}
        layoutStyle={styles.password}
        onPasswordChanged={field.onPasswordChanged}
        onPasswordClear={onPasswordClear}
        onPasswordMaskSwitch={field.onPasswordMaskSwitch}
      />
      <Text style={[textStyle.contentSmall, styles.rule, { color: colors.text.level3 }]}>
        {localizationStrings.password_ruler}
      </Text>
      <CorvSubmitButton
        title={localizationStrings.done}
        btnDisable={btnSubmitDisable}
        layoutStyle={styles.done}
        onBtnClick={onDone}
      />
    </SignInPage>
  );
}

const styles = StyleSheet.create({
  heading: { marginTop: 56, marginHorizontal: 32 },
  password: { marginTop: 16, marginHorizontal: 24 },
  rule: { marginTop: 8, marginHorizontal: 44 },
  done: { marginTop: 81, marginHorizontal: 24 },
});
