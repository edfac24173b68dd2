import { SafeTouchableOpacity } from '@norvane/sdk/src/common/touchables';
import { useTexts } from '@norvane/sdk/src/strings/useTexts';
import { Image, type StyleProp, StyleSheet, type ViewStyle } from 'react-native';
import type { LoginMethod } from '../LoginMethod';
import type { en } from '../strings/en';
import { localizationStrings } from '../strings/localizationStrings';
import type { LoginTheme } from '../theme/LoginTheme';
import { useThemeStore } from '../theme/useThemeStore';

const looks: Record<LoginMethod, [image: keyof LoginTheme['images'], label: keyof typeof en]> = {
  Wechat: ['IcLogoWechat', 'a11y_loginWechat'],
  Google: ['IcLogoGoogle', 'a11y_loginGoogle'],
  Facebook: ['IcLogoFacebook', 'a11y_loginFacebook'],
  Apple: ['IcLogoApple', 'a11y_loginApple'],
  CTID: ['IcLogoCtid', 'a11y_loginCtid'],
  Huawei: ['IcLogoHuawei', 'a11y_loginHuawei'],
  email: ['IcDirectEmail', 'a11y_loginEmail'],
  onePass: ['IcLogoOnepass', 'a11y_loginOnepass'],
  phone: ['IcDirectPhone', 'a11y_loginPhone'],
};

interface Props {
  type: LoginMethod;
  style?: StyleProp<ViewStyle>;
  onClick(type: LoginMethod): void;
}

export function CorvLoginMethodButton({ type, style, onClick }: Props) {
  const texts = useTexts(localizationStrings);
  const { images, colors } = useThemeStore(store => store.theme);
  const [image, label] = looks[type];
  return (
    <SafeTouchableOpacity
      accessibilityRole="button"
      accessibilityLabel={texts[label]}
      style={[styles.circle, { borderColor: colors.text.level4 }, style]}
      onPress={() => onClick(type)}
    >
      <Image source={images[image]} style={styles.icon} />
    </SafeTouchableOpacity>
  );
}

const styles = StyleSheet.create({
  circle: {
    width: 40,
    height: 40,
    borderRadius: 20,
    borderWidth: 0.3,
    alignItems: 'center',
    justifyContent: 'center',
  },
  icon: { width: 20, height: 20 },
});
