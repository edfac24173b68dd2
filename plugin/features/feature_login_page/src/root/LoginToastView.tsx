import { Text } from '@norvane/sdk/src/common/Text';
import { useShownToast } from '@norvane/ui/src/feedback/useShownToast';
import { StyleSheet, View } from 'react-native';
import { useThemeStore } from '../shell/theme/useThemeStore';

/** The toast above the pages. A further message replaces its text but doesn't restart its timer. */
export function LoginToastView() {
  const text = useShownToast();
  const { colors, textStyle } = useThemeStore(store => store.theme);

  if (text === undefined) return null;
  return (
    <View pointerEvents="none" style={styles.strip}>
      <View style={[styles.bubble, { backgroundColor: colors.text.level1 }]}>
        <Text style={[textStyle.auxiliaryLarge, styles.text, { color: colors.text.level7 }]}>{text}</Text>
      </View>
      <View style={styles.below} />
    </View>
  );
}

const styles = StyleSheet.create({
  strip: {
    ...StyleSheet.absoluteFill,
    alignItems: 'center',
    justifyContent: 'flex-end',
    paddingTop: 64,
    paddingHorizontal: 24,
  },
  bubble: { borderRadius: 20, paddingHorizontal: 20, paddingVertical: 10 },
  text: { textAlign: 'center' },
  // Shrinks above an open keyboard, so that the message stays visible.
  below: { height: 420, flexShrink: 1 },
});
