import { Text } from '@norvane/sdk/src/common/Text';
import { type StyleProp, StyleSheet, View, type ViewStyle } from 'react-native';
import { useThemeStore } from '../theme/useThemeStore';
import { CorvBackButton } from './CorvBackButton';

/** The header of pages that have a title, with the back button. */
export function CorvAccountHeader({ title, style }: { title: string; style?: StyleProp<ViewStyle> }) {
  const { colors, textStyle } = useThemeStore(store => store.theme);
  return (
    <View style={[styles.bar, style]}>
      <CorvBackButton style={styles.back} />
      <View style={styles.title}>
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
  bar: { width: '100%', height: 102 },
  back: { top: 64 },
  // Room for two lines, around the middle of the back button.
  title: { position: 'absolute', top: 53, left: 64, right: 64, height: 44, justifyContent: 'center' },
});
