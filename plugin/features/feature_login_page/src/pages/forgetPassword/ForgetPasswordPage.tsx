import { VerifyCodeRequestType } from '@norvane/sdk/src/account/VerifyCodeRequestType';
import { Text } from '@norvane/sdk/src/common/Text';
import { useTexts } from '@norvane/sdk/src/strings/useTexts';
import { submittedByReturn } from '@norvane/ui/src/input/submittedByReturn';
import type { Page } from '@norvane/ui/src/plugin/routes';
import { useFocusEffect } from '@react-navigation/native';
import { useCallback, useEffect, useState } from 'react';
import { StyleSheet, View } from 'react-native';
import { CorvAgreementCheckView } from '../../agreement/CorvAgreementCheckView';
import { useConsent } from '../../agreement/useConsent';
import { useGetAgreementVersionAndJump } from '../../agreement/useGetAgreementVersionAndJump';
import { useGetCodeClick } from '../../codes/useGetCodeClick';
import { ForgetPasswordType, isPhoneType, isRecovery, otherBindType } from '../../shell/ForgetPasswordType';
import { isAccount } from '../../shell/isAccount';
import { OtherPlatform } from '../../shell/LoginMethod';
import type { LoginRoutes } from '../../shell/PageName';
import { localizationStrings } from '../../shell/strings/localizationStrings';
import { useThemeStore } from '../../shell/theme/useThemeStore';
import { useUIService } from '../../shell/UIService';
import { useLoginStore } from '../../shell/useLoginStore';
import { CorvAccountInput } from '../../shell/widgets/CorvAccountInput';
import { CorvLoginMethodButton } from '../../shell/widgets/CorvLoginMethodButton';
import { CorvPage } from '../../shell/widgets/CorvPage';
import { CorvSubmitButton } from '../../shell/widgets/CorvSubmitButton';

const purposes = {
  [ForgetPasswordType.Phone]: 'forget_password_by_phone',
  [ForgetPasswordType.Email]: 'forget_password_by_email',
  [ForgetPasswordType.BindPhone]: 'bind_phone',
  [ForgetPasswordType.BindEmail]: 'bind_email',
} as const;

/**
 * Asks for the phone number or e-mail address of an account, either to reset its password or to link a third-party
 * account to it.
 */
export const ForgetPasswordPage: Page<LoginRoutes, 'ForgetPassword'> = ({ route: { params } }) => {
  const texts = useTexts(localizationStrings);
  const uiService = useUIService();
  const { getCode } = useGetCodeClick(uiService);
  const openAgreement = useGetAgreementVersionAndJump(uiService);
  const region = useLoginStore(store => store.region);
  const [type, setType] = useState(params.type);
  const [username, setUsername] = useState(params.userName ?? '');
  /** The country whose agreements the user has accepted. */
  const [agreedIn, setAgreedIn] = useState<string>();
  const isAgreed = agreedIn === region.abbr;
  const { isAskedFor, withConsent } = useConsent(
    uiService,
    () => !isRecovery(type) || agreedIn === useLoginStore.getState().region.abbr,
  );
  const clear = useCallback(() => setUsername(''), []);

  // Navigating to a page that is already open changes its parameters.
  useEffect(() => setType(params.type), [params.type]);
  useFocusEffect(useCallback(() => clear, [clear]));

  const isPhone = isPhoneType(type);
  const isComplete = isAccount(isPhone, username, region.code);
  const submit = () =>
    withConsent(() =>
      getCode({
        codeType: isRecovery(type) ? VerifyCodeRequestType.FORGET_PASSWORD : VerifyCodeRequestType.CONNECT,
        isPhoneType: isPhone,
        region: useLoginStore.getState().region,
        userName: username,
        ...params.bindThirdPlatformParam,
      }),
    );

  const { colors, textStyle } = useThemeStore(({ theme }) => theme);
  const other = otherBindType(type, region);
  return (
    <CorvPage greets>
      <Text style={[textStyle.titleGroupLargeBold, styles.purpose, { color: colors.text.level1 }]}>
        {texts[purposes[type]]}
      </Text>
      <CorvAccountInput
        {...submittedByReturn(submit, isComplete)}
        countryNumber={region.code}
        isLogin={isPhone}
        username={username}
        layoutStyle={styles.account}
        onUserNameChanged={setUsername}
        onUserNameClear={clear}
      />
      {isRecovery(type) ? (
        <CorvAgreementCheckView
          asksForConsent={isAskedFor}
          isAgreementChecked={isAgreed}
          layoutStyle={styles.consent}
          switchAgreementChecked={() => setAgreedIn(isAgreed ? undefined : region.abbr)}
          onAgreementLinkClick={openAgreement}
        />
      ) : null}
      <CorvSubmitButton
        title={texts.get_code}
        btnDisable={!isComplete}
        layoutStyle={[styles.button, { marginTop: isRecovery(type) ? 8 : 81 }]}
        onBtnClick={submit}
      />
      {other ? (
        <View style={styles.other}>
          <CorvLoginMethodButton
            type={isPhoneType(other) ? OtherPlatform.PHONE : OtherPlatform.EMAIL}
            onClick={() => setType(other)}
          />
        </View>
      ) : null}
    </CorvPage>
  );
};

const styles = StyleSheet.create({
  purpose: { marginTop: 56, marginHorizontal: 32 },
  account: { marginTop: 16, marginHorizontal: 24 },
  consent: { marginTop: 81, marginHorizontal: 28 },
  button: { marginHorizontal: 24 },
  // On low screens, this moves up towards the button.
  other: {
    flexGrow: 1,
    minHeight: 64,
    maxHeight: 254,
    marginBottom: 24,
    alignItems: 'center',
    justifyContent: 'flex-end',
  },
});
