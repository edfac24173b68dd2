import { Text } from '@norvane/sdk/src/common/Text';
import { type StyleProp, StyleSheet, useWindowDimensions, View, type ViewStyle } from 'react-native';
import { useThemeStore } from '../theme/useThemeStore';
import { backButtonPlace } from './backButtonPlace';
import { CorvBackButton } from './CorvBackButton';

/** The header of pages that have a title, with the back button. */
export function CorvAccountHeader({ title, style }: { title: string; style?: StyleProp<ViewStyle> }) {
  const { colors, textStyle } = useThemeStore(store => store.theme);
  const { top, end } = backButtonPlace(useWindowDimensions().height);
  return (
    <View style={[styles.bar, { height: end + 11 }, style]}>
      <CorvBackButton style={{ top: top + 1 }} />
      {/* Room for two lines, around the middle of the back button. */}
      <View style={[styles.title, { top: top - 10 }]}>
        <Text
          accessibilityRole="header"
          adjustsFontSizeToFit
          minimumFontScale={0.8}
          numberOfLines={2}
          style={[textStyle.titleGroupBold, { color: colors.text.level1, textAlign: 'center' }]}
        >
          {title}
        </Text>
      </View>
    </View>
  );
}

const styles = StyleSheet.create({
  bar: { width: '100%' },
  title: { position: 'absolute', left: 64, right: 64, height: 44, justifyContent: 'center' },
});
