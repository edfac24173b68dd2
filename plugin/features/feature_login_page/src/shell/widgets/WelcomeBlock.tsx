import { Text } from '@norvane/sdk/src/common/Text';
import { useTexts } from '@norvane/sdk/src/strings/useTexts';
import { type StyleProp, useWindowDimensions, View, type ViewStyle } from 'react-native';
import { localizationStrings } from '../strings/localizationStrings';
import { CorvLogo } from './CorvLogo';
import { useCorvPageStyles } from './useCorvPageStyles';

/** The height that the content below the greeting needs. */
const roomBelow = 450;

/** The greeting and the maker's logo. Screen readers read both as one. */
export function WelcomeBlock({ style }: { style?: StyleProp<ViewStyle> }) {
  const { a11y_welcome, welcome } = useTexts(localizationStrings);
  const styles = useCorvPageStyles();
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
      <CorvLogo style={styles.logoImage} />
    </View>
  );
}
