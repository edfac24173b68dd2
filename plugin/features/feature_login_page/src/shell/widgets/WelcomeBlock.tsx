import { Text } from '@norvane/sdk/src/common/Text';
import { type StyleProp, useWindowDimensions, View, type ViewStyle } from 'react-native';
import { localizationStrings } from '../strings/localizationStrings';
import { CorvLogo } from './CorvLogo';
import { useCorvPageStyles } from './useCorvPageStyles';

/** What the pages under the greeting need to end above the lower edge of the window. */
const roomBelow = 450;

/** The greeting over the maker's logo, spoken as one. */
export function WelcomeBlock({ style }: { style?: StyleProp<ViewStyle> }) {
  const styles = useCorvPageStyles();
  const { height } = useWindowDimensions();
  const marginTop = Math.min(styles.welcomeContainer.marginTop, Math.max(height - roomBelow, 94));
  return (
    <View
      accessible
      accessibilityRole="header"
      accessibilityLabel={localizationStrings.a11y_welcome}
      style={[styles.welcomeContainer, { marginTop }, style]}
    >
      <Text style={styles.welcomeText}>{localizationStrings.welcome}</Text>
      <CorvLogo style={styles.logoImage} />
    </View>
  );
}
