import { VerifyCodeRequestType } from '@norvane/sdk/src/account/VerifyCodeRequestType';
import { Text } from '@norvane/sdk/src/common/Text';
import { useTexts } from '@norvane/sdk/src/strings/useTexts';
import type { Page } from '@norvane/ui/src/plugin/routes';
import { StyleSheet } from 'react-native';
import { useGetCodeClick } from '../../codes/useGetCodeClick';
import type { LoginRoutes } from '../../shell/PageName';
import { localizationStrings } from '../../shell/strings/localizationStrings';
import { useThemeStore } from '../../shell/theme/useThemeStore';
import { useUIService } from '../../shell/UIService';
import { AccountTitle } from '../../shell/widgets/AccountTitle';
import { CorvPage } from '../../shell/widgets/CorvPage';
import { CorvSubmitButton } from '../../shell/widgets/CorvSubmitButton';

/** Shown when the user signs in with a password on a phone that the cloud doesn't know. A code is needed as well. */
export const NewDeviceLoginPage: Page<LoginRoutes, 'NewDeviceLogin'> = ({ route }) => {
  const { userName, isPhoneType, region } = route.params;
  const { new_device_login_tips, get_code } = useTexts(localizationStrings);
  const { getCode } = useGetCodeClick(useUIService());
  const { colors, textStyle } = useThemeStore(store => store.theme);
  return (
    <CorvPage greets>
      <AccountTitle account={userName} margin={32} />
      <Text style={[textStyle.contentMedium, styles.text, { color: colors.text.level2 }]}>
        {new_device_login_tips}
      </Text>
      <CorvSubmitButton
        title={get_code}
        layoutStyle={styles.button}
        onBtnClick={() => getCode({ codeType: VerifyCodeRequestType.AUTH, isPhoneType, region, userName })}
      />
    </CorvPage>
  );
};

const styles = StyleSheet.create({
  text: { marginTop: 56, marginHorizontal: 32 },
  button: { marginTop: 20, marginHorizontal: 24 },
});
