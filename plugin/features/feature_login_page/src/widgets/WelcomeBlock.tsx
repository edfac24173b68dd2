import { Text } from '@norvane/sdk/src/common/Text';
import { type StyleProp, View, type ViewStyle } from 'react-native';
import { localizationStrings } from '../strings/localizationStrings';
import { CorvLogo } from './CorvLogo';
import { useCorvPageStyles } from './useCorvPageStyles';

/** The greeting over the maker's logo, spoken as one. */
export function WelcomeBlock({ style }: { style?: StyleProp<ViewStyle> }) {
  const styles = useCorvPageStyles();
  return (
    <View
      accessible
      accessibilityRole="header"
      accessibilityLabel={localizationStrings.a11y_welcome}
      style={[styles.welcomeContainer, style]}
    >
      <Text style={styles.welcomeText}>{localizationStrings.welcome}</Text>
      <CorvLogo style={styles.logoImage} />
    </View>
  );
}
