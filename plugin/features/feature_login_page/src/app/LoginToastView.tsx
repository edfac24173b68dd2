import { Text } from '@norvane/sdk/src/common/Text';
import { useShownToast } from '@norvane/ui/src/feedback/useShownToast';
import { StyleSheet, View } from 'react-native';
import { useThemeStore } from '../theme/useThemeStore';

/** A short message over the pages. Further ones replace its text, not its time. */
export function LoginToastView() {
  const text = useShownToast();
  const { colors, textStyle } = useThemeStore(store => store.theme);

  if (text === undefined) return null;
  return (
    <View pointerEvents="none" style={styles.strip}>
      <View style={[styles.bubble, { backgroundColor: colors.text.level1 }]}>
        <Text style={[textStyle.auxiliaryLarge, styles.text, { color: colors.text.level7 }]}>{text}</Text>
      </View>
    </View>
  );
}

const styles = StyleSheet.create({
  strip: { position: 'absolute', bottom: 420, width: '100%', alignItems: 'center', paddingHorizontal: 24 },
  bubble: { borderRadius: 20, paddingHorizontal: 20, paddingVertical: 10 },
  text: { textAlign: 'center' },
});
