import { Text } from '@norvane/sdk/src/common/Text';
import { useFocusEffect } from '@react-navigation/native';
import { useCallback, useEffect, useState } from 'react';
import { StyleSheet, View } from 'react-native';
import { CorvAgreementCheckView } from '../../agreement/CorvAgreementCheckView';
import { useGetAgreementVersionAndJump } from '../../agreement/useGetAgreementVersionAndJump';
import { useGetCodeClick } from '../../codes/useGetCodeClick';
import { ForgetPasswordType, isPhoneType, isRecovery, otherBindType } from '../../shell/ForgetPasswordType';
import { namePassChecker } from '../../shell/namePassChecker';
import type { PageName } from '../../shell/PageName';
import { localizationStrings } from '../../shell/strings/localizationStrings';
import { useThemeStore } from '../../shell/theme/useThemeStore';
import { useUIService } from '../../shell/UIService';
import { useLoginAppStore } from '../../shell/useLoginAppStore';
import { usePageParameters } from '../../shell/usePageParameters';
import { OtherPlatform } from '../../shell/useThirdPartyLoginStore';
import { CorvAccountInput } from '../../shell/widgets/CorvAccountInput';
import { CorvBackButton } from '../../shell/widgets/CorvBackButton';
import { CorvCheckTipsView } from '../../shell/widgets/CorvCheckTipsView';
import { CorvLoginMethodButton } from '../../shell/widgets/CorvLoginMethodButton';
import { CorvPage } from '../../shell/widgets/CorvPage';
import { CorvSubmitButton } from '../../shell/widgets/CorvSubmitButton';
import { useConsentTips } from '../../shell/widgets/useConsentTips';
import { WelcomeBlock } from '../../shell/widgets/WelcomeBlock';

const purposes = {
  [ForgetPasswordType.Phone]: 'forget_password_by_phone',
  [ForgetPasswordType.Email]: 'forget_password_by_email',
  [ForgetPasswordType.BindPhone]: 'bind_phone',
  [ForgetPasswordType.BindEmail]: 'bind_email',
} as const;

/** Names the account whose password is forgotten, or to which a third-party account will belong. */
export function ForgetPasswordPage() {
  const route = usePageParameters<PageName.ForgetPassword>();
  const uiService = useUIService();
  const { onForgetPwdGetCodeClick, onBindGetCodeClick } = useGetCodeClick(uiService);
  const openAgreement = useGetAgreementVersionAndJump(uiService);
  const consent = useConsentTips();
  const region = useLoginAppStore(store => store.region);
  const [type, setType] = useState(route.type);
  const [username, setUsername] = useState(route.userName ?? '');
  const [agreementChecked, setAgreementChecked] = useState(false);
  const clear = useCallback(() => setUsername(''), []);

  // An open page is returned to for another binding.
  useEffect(() => setType(route.type), [route.type]);
  useFocusEffect(useCallback(() => clear, [clear]));

  const isPhone = isPhoneType(type);
  const isComplete = isPhone
    ? !namePassChecker.checkPhone(username, region?.code ?? '')
    : !namePassChecker.checkEmail(username);
  const getCode = () => {
    if (isRecovery(type) && !agreementChecked) {
      consent.show();
      return;
    }
    if (!region) return;
    const binding = route.bindThirdPlatformParam;
    if (isRecovery(type)) onForgetPwdGetCodeClick(isPhone, region, username);
    else if (binding) onBindGetCodeClick(isPhone, region, username, binding);
  };

  const { colors, textStyle } = useThemeStore(({ theme }) => theme);
  const other = otherBindType(type, region);
  return (
    <CorvPage overlay={<CorvCheckTipsView ref={consent.tips} />} onScroll={consent.point}>
      <CorvBackButton />
      <WelcomeBlock />
      <Text style={[textStyle.titleGroupLargeBold, styles.purpose, { color: colors.text.level1 }]}>
        {localizationStrings[purposes[type]]}
      </Text>
      <CorvAccountInput
        countryNumber={region?.code}
        isLogin={isPhone}
        username={username}
        layoutStyle={styles.account}
        onUserNameChanged={setUsername}
        onUserNameClear={clear}
      />
      {isRecovery(type) ? (
        <CorvAgreementCheckView
          ref={consent.box}
          isAgreementChecked={agreementChecked}
          layoutStyle={styles.consent}
          switchAgreementChecked={() => setAgreementChecked(!agreementChecked)}
          onAgreementLinkClick={openAgreement}
        />
      ) : null}
      <CorvSubmitButton
        title={localizationStrings.get_code}
        btnDisable={!isComplete}
        layoutStyle={[styles.button, { marginTop: isRecovery(type) ? 8 : 81 }]}
        onBtnClick={getCode}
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
}

const styles = StyleSheet.create({
  purpose: { marginTop: 56, marginHorizontal: 32 },
  account: { marginTop: 16, marginHorizontal: 24 },
  consent: { marginTop: 81, marginHorizontal: 28 },
  button: { marginHorizontal: 24 },
  // Moves up to the button where the phone is too low.
  other: {
    flexGrow: 1,
    minHeight: 64,
    maxHeight: 254,
    marginBottom: 24,
    alignItems: 'center',
    justifyContent: 'flex-end',
  },
});
