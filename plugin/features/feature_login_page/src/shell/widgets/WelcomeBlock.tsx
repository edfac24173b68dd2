import { Text } from '@norvane/sdk/src/common/Text';
import { useTexts } from '@norvane/sdk/src/strings/useTexts';
import { Image, type StyleProp, useWindowDimensions, View, type ViewStyle } from 'react-native';
import { localizationStrings } from '../strings/localizationStrings';
import { useThemeStore } from '../theme/useThemeStore';
import { useCorvPageStyles } from './useCorvPageStyles';

/** The height that the content below the greeting needs. */
const roomBelow = 450;

/** The greeting and the maker's logo. Screen readers read both as one. */
export function WelcomeBlock({ style }: { style?: StyleProp<ViewStyle> }) {
  const { a11y_welcome, welcome } = useTexts(localizationStrings);
  const styles = useCorvPageStyles();
  const logo = useThemeStore(store => store.theme.images.IcLogoNorvane);
  const { height } = useWindowDimensions();
  const marginTop = Math.min(styles.welcomeContainer.marginTop, Math.max(height - roomBelow, 94));
  return (
    <View
      accessible
      accessibilityRole="header"
      accessibilityLabel={a11y_welcome}
      style={[styles.welcomeContainer, { marginTop }, style]}
    >
      <Text style={styles.welcomeText}>{welcome}</Text>
      <Image source={logo} style={[styles.logoImage, { width: 172, height: 26 }]} />
    </View>
  );
}
