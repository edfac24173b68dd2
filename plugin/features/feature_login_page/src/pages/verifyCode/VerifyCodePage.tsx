import { Text } from '@norvane/sdk/src/common/Text';
import { useTexts } from '@norvane/sdk/src/strings/useTexts';
import { phoneCountryCodeAddPlus } from '@norvane/sdk/src/text/dialCodes';
import { useLoadingStore } from '@norvane/ui/src/feedback/useLoadingStore';
import type { Page } from '@norvane/ui/src/plugin/routes';
import { useRef, useState } from 'react';
import { StyleSheet, View } from 'react-native';
import { useGetCodeClick } from '../../codes/useGetCodeClick';
import { useVerifyCodeSubmit } from '../../codes/useVerifyCodeSubmit';
import type { LoginRoutes } from '../../shell/PageName';
import { localizationStrings } from '../../shell/strings/localizationStrings';
import { useThemeStore } from '../../shell/theme/useThemeStore';
import { useUIService } from '../../shell/UIService';
import { useLoginStore } from '../../shell/useLoginStore';
import { breakableAccount } from '../../shell/widgets/breakableAccount';
import { CorvBackButton } from '../../shell/widgets/CorvBackButton';
import { CorvPage } from '../../shell/widgets/CorvPage';
import { CorvSubmitButton } from '../../shell/widgets/CorvSubmitButton';
import { type CodeInput, CorvOTPTextView } from './CorvOTPTextView';
import { useResendCountdown } from './useResendCountdown';

/** Digits of a code. */
const OTP_SIZE = 6;

/** Takes the code that was sent, and submits it by itself when it is complete. */
export const VerifyCodePage: Page<LoginRoutes, 'VerifyCode'> = ({ route }) => {
  const { getVerificationCodeParam: param } = route.params;
  const { input_code } = useTexts(localizationStrings);
  const uiService = useUIService();
  const verifyCodeSubmit = useVerifyCodeSubmit(uiService);
  const { onReGetCodeClick } = useGetCodeClick(uiService);
  const countdown = useResendCountdown();
  const input = useRef<CodeInput>(null);
  const [error, setError] = useState<string>();
  const forgetError = () => setError(undefined);

  const onSubmit = (code: string) => {
    if (useLoadingStore.getState().isLoading) return;
    verifyCodeSubmit(code, undefined, param, { onError: setError, onSuccess: () => input.current?.blur() });
  };
  const onResend = () => {
    forgetError();
    onReGetCodeClick(param, isSent => {
      if (isSent) countdown.restart();
    });
  };

  const { colors, textStyle } = useThemeStore(store => store.theme);
  return (
    <CorvPage>
      <CorvBackButton />
      <View style={styles.form}>
        <Text accessibilityRole="header" style={[textStyle.titleLevel2, { color: colors.text.level1 }]}>
          {input_code}
        </Text>
        <SentTo userName={param.userName} isPhoneType={param.isPhoneType} />
        <View style={styles.code}>
          <CorvOTPTextView
            ref={input}
            numberOfInputs={OTP_SIZE}
            isCodeCheckError={error !== undefined}
            onChanged={forgetError}
            onSubmit={onSubmit}
          />
          {error ? (
            <Text
              accessibilityLiveRegion="polite"
              style={[textStyle.contentSmall, styles.error, { color: colors.system.basic.error }]}
            >
              {error}
            </Text>
          ) : null}
        </View>
      </View>
      <CorvSubmitButton
        title={countdown.title}
        accessibilityLabel={countdown.label}
        btnDisable={countdown.isCounting}
        layoutStyle={styles.resend}
        onBtnClick={onResend}
      />
    </CorvPage>
  );
};

function SentTo({ userName, isPhoneType }: { userName: string; isPhoneType: boolean }) {
  const { code_already_sent_to } = useTexts(localizationStrings);
  const dialCode = useLoginStore(store => store.region?.code ?? '');
  const { colors, textStyle } = useThemeStore(store => store.theme);
  return (
    <Text style={[textStyle.contentMedium, styles.sentTo, { color: colors.text.level3 }]}>
      {code_already_sent_to}
      <Text> {isPhoneType ? phoneCountryCodeAddPlus(userName, dialCode) : breakableAccount(userName)}</Text>
    </Text>
  );
}

const styles = StyleSheet.create({
  // The button keeps its place while there is room above it.
  form: { minHeight: 394, paddingTop: 133, paddingHorizontal: 32, paddingBottom: 16 },
  sentTo: { marginTop: 8 },
  code: { marginTop: 40 },
  error: { marginTop: 10 },
  resend: { marginHorizontal: 24 },
});
