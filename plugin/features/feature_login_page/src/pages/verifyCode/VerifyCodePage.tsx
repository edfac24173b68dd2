import type { GetVerificationCodeParam } from '@norvane/sdk/src/account/GetVerificationCodeParam';
import { Text } from '@norvane/sdk/src/common/Text';
import { SafePressable } from '@norvane/sdk/src/common/touchables';
import { useRTLCommonStyles } from '@norvane/sdk/src/common/useRTLCommonStyles';
import { useSpokenError } from '@norvane/sdk/src/common/useSpokenError';
import { useTexts } from '@norvane/sdk/src/strings/useTexts';
import { useWords } from '@norvane/sdk/src/strings/useWords';
import { breakableAccount } from '@norvane/sdk/src/text/breakableAccount';
import { phoneCountryCodeAddPlus } from '@norvane/sdk/src/text/dialCodes';
import { useCodeSubmission } from '@norvane/ui/src/input/useCodeSubmission';
import { isLowWindow } from '@norvane/ui/src/page/isLowWindow';
import type { Page } from '@norvane/ui/src/plugin/routes';
import { useFocusEffect } from '@react-navigation/native';
import { useCallback, useRef, useState } from 'react';
import { StyleSheet, useWindowDimensions, View } from 'react-native';
import { useGetCodeClick } from '../../codes/useGetCodeClick';
import { useVerifyCodeSubmit } from '../../codes/useVerifyCodeSubmit';
import { isNetworkFailure, parseMsgByErro } from '../../shell/errors/parseMsgByErro';
import type { LoginRoutes } from '../../shell/PageName';
import { localizationStrings } from '../../shell/strings/localizationStrings';
import { useThemeStore } from '../../shell/theme/useThemeStore';
import { useUIService } from '../../shell/UIService';
import { accountWidth } from '../../shell/widgets/accountWidth';
import { CorvPage } from '../../shell/widgets/CorvPage';
import { CorvSubmitButton } from '../../shell/widgets/CorvSubmitButton';
import { type CodeInput, CorvOTPTextView } from './CorvOTPTextView';
import { useResendCountdown } from './useResendCountdown';

/** The number of digits of a code. */
const OTP_SIZE = 6;

type SentCode = Pick<GetVerificationCodeParam, 'userName' | 'isPhoneType' | 'region'>;

interface Failure {
  error: unknown;
  /** The code that failed. */
  code: string;
}

/** Asks for the code that was sent, and submits it as soon as it is complete. */
export const VerifyCodePage: Page<LoginRoutes, 'VerifyCode'> = ({ route }) => {
  const { getVerificationCodeParam: param } = route.params;
  const { input_code } = useTexts(localizationStrings);
  const uiService = useUIService();
  const verifyCodeSubmit = useVerifyCodeSubmit(uiService);
  const { getCodeAgain } = useGetCodeClick(uiService);
  const countdown = useResendCountdown();
  const input = useRef<CodeInput>(null);
  const [failure, setFailure] = useState<Failure>();
  const forgetError = () => setFailure(undefined);
  // The code has served when another page opens on top.
  useFocusEffect(useCallback(() => () => input.current?.clear(), []));

  const { submitCode, withdrawCode } = useCodeSubmission(async code => {
    forgetError();
    let isRefused = false;
    await verifyCodeSubmit(code, undefined, param, {
      onError(error) {
        isRefused = true;
        setFailure({ error, code });
      },
      onSuccess: () => input.current?.blur(),
    });
    return !isRefused;
  });
  const onResend = () => {
    forgetError();
    // The next code must not be appended to the digits of this one.
    input.current?.clear();
    getCodeAgain(param, isSent => {
      if (isSent) countdown.restart();
    });
  };

  const { colors, textStyle } = useThemeStore(store => store.theme);
  const { height } = useWindowDimensions();
  const isLow = height < roomyHeight;
  const isTurned = isLowWindow(height);
  const titleStyle = isTurned ? textStyle.titleGroupLargeBold : textStyle.titleLevel2;
  return (
    <CorvPage roomBelowField={errorHeight}>
      <View style={[styles.form, isLow && styles.lowForm, isTurned && styles.turnedForm]}>
        <Text accessibilityRole="header" style={[titleStyle, { color: colors.text.level1 }]}>
          {input_code}
        </Text>
        <SentTo userName={param.userName} isPhoneType={param.isPhoneType} region={param.region} />
        <View style={[styles.code, isLow && styles.lowCode]}>
          <CorvOTPTextView
            ref={input}
            numberOfInputs={OTP_SIZE}
            isCodeCheckError={failure !== undefined}
            onChanged={() => {
              forgetError();
              withdrawCode();
            }}
            onSubmit={submitCode}
          />
          <FailureLine failure={failure} onRetry={submitCode} />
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

/** The error below the code, if there is one. After a lost connection, the same code can be sent again. */
function FailureLine({ failure, onRetry }: { failure: Failure | undefined; onRetry(code: string): void }) {
  const { click_retry } = useTexts(localizationStrings);
  const inWords = useWords();
  const message = failure && inWords(parseMsgByErro(failure.error));
  const spoken = useSpokenError(message);
  const { colors, textStyle } = useThemeStore(store => store.theme);
  const { line } = useRTLCommonStyles(
    { line: { flexDirection: 'row' } },
    { line: { flexDirection: 'row-reverse' } },
  );
  return (
    <View {...spoken} style={failure && [styles.failure, line]}>
      {message ? (
        <Text style={[textStyle.contentSmall, styles.message, { color: colors.system.basic.error }]}>
          {message}
        </Text>
      ) : null}
      {failure && isNetworkFailure(failure.error) ? (
        <SafePressable accessibilityRole="button" hitSlop={12} onPress={() => onRetry(failure.code)}>
          <Text style={[textStyle.contentSmall, { color: colors.system.basic.primary }]}>{click_retry}</Text>
        </SafePressable>
      ) : null}
    </View>
  );
}

/**
 * The phone number or e-mail address to which the code was sent. The dial code is that of the request, since another
 * country may have been selected meanwhile.
 */
function SentTo({ userName, isPhoneType, region }: SentCode) {
  const { code_already_sent_to } = useTexts(localizationStrings);
  const { colors, textStyle } = useThemeStore(store => store.theme);
  const { width } = useWindowDimensions();
  // An address that fits on one line isn't broken, but moves to the next line as a whole.
  const fitsLine = accountWidth(userName, textStyle.contentMedium.fontSize) <= width - 2 * margin;
  const address = fitsLine ? userName : breakableAccount(userName);
  return (
    <Text style={[textStyle.contentMedium, styles.sentTo, { color: colors.text.level3 }]}>
      {code_already_sent_to}
      <Text> {isPhoneType ? phoneCountryCodeAddPlus(userName, region?.code ?? '') : address}</Text>
    </Text>
  );
}

const margin = 32;
/** In lower windows, all of the page is closer together, since the keyboard leaves little room. */
const roomyHeight = 660;
/** What an error of one line takes below the boxes. */
const errorHeight = 28;

const styles = StyleSheet.create({
  // The button stays in its place as long as there is room above it.
  form: { minHeight: 394, paddingTop: 133, paddingHorizontal: margin, paddingBottom: 16 },
  lowForm: { minHeight: 284, paddingTop: 88 },
  turnedForm: { paddingTop: 56 },
  sentTo: { marginTop: 8 },
  code: { marginTop: 40 },
  lowCode: { marginTop: 10 },
  failure: { marginTop: 10, gap: 12 },
  message: { flexShrink: 1 },
  resend: { marginHorizontal: 24 },
});
