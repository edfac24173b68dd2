import { Text } from '@norvane/sdk/src/common/Text';
import { isRTLLanguage } from '@norvane/sdk/src/strings/isRTLLanguage';
import { useLanguageStore } from '@norvane/sdk/src/strings/useLanguageStore';
import { phoneCountryCodeAddPlus } from '@norvane/sdk/src/text/dialCodes';
import { useLoadingStore } from '@norvane/ui/src/feedback/useLoadingStore';
import { useEffect, useRef } from 'react';
import { StyleSheet, View } from 'react-native';
import type { PageName } from '../../app/PageName';
import { useUIService } from '../../app/UIService';
import { useLoginAppStore } from '../../app/useLoginAppStore';
import { useLoginNavigation } from '../../app/useLoginNavigation';
import { usePageParameters } from '../../app/usePageParameters';
import { useToolbar } from '../../app/useToolbar';
import { localizationStrings } from '../../strings/localizationStrings';
import { useThemeStore } from '../../theme/useThemeStore';
import { CorvBackButton } from '../../widgets/CorvBackButton';
import { CorvPageBackground } from '../../widgets/CorvPageBackground';
import { CorvSubmitButton } from '../../widgets/CorvSubmitButton';
import { KeyboardDismissView } from '../../widgets/KeyboardDismissView';
import { type CodeInput, CorvOTPTextView } from './CorvOTPTextView';
import { useGetCodeClick } from './useGetCodeClick';
import {
  loginBtnDisabledSelector,
  loginBtnLabelSelector,
  loginBtnTextSelector,
  OTP_SIZE,
  useVerifyCodeStore,
} from './useVerifyCodeStore';
import { useVerifyCodeSubmit } from './useVerifyCodeSubmit';

/** Takes the code that was sent, and submits it by itself when it is complete. */
export function VerifyCodePage() {
  useToolbar(false);
  const { getVerificationCodeParam: param } = usePageParameters<PageName.VerifyCode>();
  const navigation = useLoginNavigation();
  const uiService = useUIService();
  const verifyCodeSubmit = useVerifyCodeSubmit(uiService);
  const { onReGetCodeClick } = useGetCodeClick(uiService);
  const input = useRef<CodeInput>(null);
  const { startTimer, stopTimer, setIsCodeCheckError, setCodeErrorMsg } = useVerifyCodeStore.getState();

  useEffect(() => {
    startTimer();
    return () => {
      setIsCodeCheckError(false);
      stopTimer();
    };
  }, [startTimer, stopTimer, setIsCodeCheckError]);

  const onSubmit = (code: string) => {
    if (useLoadingStore.getState().isLoading) return;
    verifyCodeSubmit(code, undefined, param, {
      onError(message) {
        setCodeErrorMsg(message);
        setIsCodeCheckError(true);
      },
      onSuccess: () => input.current?.blur(),
    });
  };
  const onResend = () => {
    setIsCodeCheckError(false);
    onReGetCodeClick(param, isSent => {
      if (isSent) startTimer();
    });
  };

  const { colors, textStyle } = useThemeStore(store => store.theme);
  const isCodeCheckError = useVerifyCodeStore(store => store.isCodeCheckError);
  const codeErrorMsg = useVerifyCodeStore(store => store.codeErrorMsg);
  return (
    <KeyboardDismissView>
      <CorvPageBackground>
        <CorvBackButton onClick={() => navigation.goBack()} />
        <Text
          accessibilityRole="header"
          style={[textStyle.titleLevel1, styles.title, { color: colors.text.level1 }]}
        >
          {localizationStrings.input_code}
        </Text>
        <SentTo userName={param.userName} isPhoneType={param.isPhoneType} />
        <View style={styles.code}>
          <CorvOTPTextView
            ref={input}
            numberOfInputs={OTP_SIZE}
            isCodeCheckError={isCodeCheckError}
            onChanged={() => setIsCodeCheckError(false)}
            onSubmit={onSubmit}
          />
          {isCodeCheckError ? (
            <Text
              accessibilityLiveRegion="polite"
              style={[textStyle.contentSmall, styles.error, { color: colors.system.basic.error }]}
            >
              {codeErrorMsg || localizationStrings.verify_code_error}
            </Text>
          ) : null}
        </View>
        <CorvSubmitButton
          title={useVerifyCodeStore(loginBtnTextSelector)}
          accessibilityLabel={useVerifyCodeStore(loginBtnLabelSelector)}
          btnDisable={useVerifyCodeStore(loginBtnDisabledSelector)}
          layoutStyle={styles.resend}
          onBtnClick={onResend}
        />
      </CorvPageBackground>
    </KeyboardDismissView>
  );
}

function SentTo({ userName, isPhoneType }: { userName: string; isPhoneType: boolean }) {
  const dialCode = useLoginAppStore(store => store.region?.code ?? '');
  const isRTL = useLanguageStore(isRTLLanguage);
  const { colors, textStyle } = useThemeStore(store => store.theme);
  return (
    <Text
      style={[
        textStyle.contentMedium,
        styles.sentTo,
        isRTL && { textAlign: 'right' },
        { color: colors.text.level3 },
      ]}
    >
      {localizationStrings.code_already_sent_to}
      <Text> {isPhoneType ? phoneCountryCodeAddPlus(userName, dialCode) : userName}</Text>
    </Text>
  );
}

const styles = StyleSheet.create({
  title: { marginTop: 133, marginHorizontal: 32 },
  sentTo: { marginTop: 8, marginHorizontal: 32 },
  code: { marginTop: 40, marginHorizontal: 32 },
  error: { marginTop: 10 },
  resend: { position: 'absolute', top: 394, left: 24, right: 24 },
});
