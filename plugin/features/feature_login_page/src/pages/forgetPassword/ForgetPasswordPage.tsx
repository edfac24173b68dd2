import { Text } from '@norvane/sdk/src/common/Text';
import { useFocusEffect } from '@react-navigation/native';
import { useCallback, useEffect } from 'react';
import { StyleSheet } from 'react-native';
import type { PageName } from '../../app/PageName';
import { useUIService } from '../../app/UIService';
import { useLoginAppStore } from '../../app/useLoginAppStore';
import { usePageParameters } from '../../app/usePageParameters';
import { localizationStrings } from '../../strings/localizationStrings';
import { useThemeStore } from '../../theme/useThemeStore';
import { CorvAccountInput } from '../../widgets/CorvAccountInput';
import { CorvCheckTipsView } from '../../widgets/CorvCheckTipsView';
import { CorvLoginMethodButton } from '../../widgets/CorvLoginMethodButton';
import { CorvSubmitButton } from '../../widgets/CorvSubmitButton';
import { SignInPage } from '../../widgets/SignInPage';
import { useConsentTips } from '../../widgets/useConsentTips';
import { CorvAgreementCheckView } from '../agreement/CorvAgreementCheckView';
import { useGetAgreementVersionAndJump } from '../agreement/useGetAgreementVersionAndJump';
import { OtherPlatform } from '../login/useThirdPartyLoginStore';
import { useGetCodeClick } from '../verifyCode/useGetCodeClick';
import { otherBindType } from './otherBindType';
import {
  btnDisableSelector,
  descTextSelector,
  isPhoneSelector,
  isPhoneType,
  isRecovery,
  useForgetPasswordStore,
} from './useForgetPasswordStore';

/** Names the account whose password is forgotten, or to which a third-party account will belong. */
export function ForgetPasswordPage() {
  const route = usePageParameters<PageName.ForgetPassword>();
  const uiService = useUIService();
  const { onForgetPwdGetCodeClick, onBindGetCodeClick } = useGetCodeClick(uiService);
  const openAgreement = useGetAgreementVersionAndJump(uiService);
  const consent = useConsentTips();
  const region = useLoginAppStore(store => store.region);
  const { type, username, agreementChecked, ...store } = useForgetPasswordStore();
  const { setType, onAgreementChecked, onUserNameChanged, onUserNameClear } = store;

  useEffect(() => {
    onAgreementChecked(false);
    if (isRecovery(route.type)) onUserNameChanged(route.userName ?? '');
  }, [route.type, route.userName, onAgreementChecked, onUserNameChanged]);
  useEffect(() => setType(route.type), [route.type, setType]);
  useFocusEffect(useCallback(() => onUserNameClear, [onUserNameClear]));

  const getCode = () => {
    if (isRecovery(type) && !agreementChecked) {
      consent.show();
      return;
    }
    if (!region) return;
    const binding = route.bindThirdPlatformParam;
    if (isRecovery(route.type)) onForgetPwdGetCodeClick(isPhoneType(type), region, username);
    else if (binding) onBindGetCodeClick(isPhoneType(type), region, username, binding);
  };

  const { colors, textStyle } = useThemeStore(({ theme }) => theme);
  const other = otherBindType(type, region);
  return (
    <SignInPage>
      <Text style={[textStyle.titleGroupLargeBold, styles.purpose, { color: colors.text.level1 }]}>
        {useForgetPasswordStore(descTextSelector)}
      </Text>
      <CorvAccountInput
        countryNumber={region?.code}
        isLogin={useForgetPasswordStore(isPhoneSelector)}
        username={username}
        layoutStyle={styles.account}
        onUserNameChanged={onUserNameChanged}
        onUserNameClear={onUserNameClear}
      />
      {isRecovery(type) ? (
        <CorvAgreementCheckView
          ref={consent.box}
          isAgreementChecked={agreementChecked}
          layoutStyle={styles.consent}
          switchAgreementChecked={() => onAgreementChecked(!agreementChecked)}
          onAgreementLinkClick={openAgreement}
          onLayout={consent.point}
        />
      ) : null}
      <CorvSubmitButton
        title={localizationStrings.get_code}
        btnDisable={useForgetPasswordStore(btnDisableSelector(region?.code ?? ''))}
        layoutStyle={[styles.button, { marginTop: isRecovery(type) ? 8 : 81 }]}
        onBtnClick={getCode}
      />
      {other ? (
        <CorvLoginMethodButton
          type={isPhoneType(other) ? OtherPlatform.PHONE : OtherPlatform.EMAIL}
          style={styles.other}
          onClick={() => setType(other)}
        />
      ) : null}
      <CorvCheckTipsView ref={consent.tips} />
    </SignInPage>
  );
}

const styles = StyleSheet.create({
  purpose: { marginTop: 56, marginHorizontal: 32 },
  account: { marginTop: 16, marginHorizontal: 24 },
  consent: { marginTop: 81, marginHorizontal: 28 },
  button: { marginHorizontal: 24 },
  other: { marginTop: 214, alignSelf: 'center' },
});
