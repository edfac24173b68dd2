import { Text } from '@norvane/sdk/src/common/Text';
import { useToastStore } from '@norvane/ui/src/feedback/useToastStore';
import { useEffect } from 'react';
import { AccessibilityInfo, StyleSheet, View } from 'react-native';
import { useThemeStore } from '../theme/useThemeStore';

/** A short message over the pages. Further ones replace its text, not its time. */
export function LoginToastView() {
  const { isToasting, msg, hideToast } = useToastStore();
  const { colors, textStyle } = useThemeStore(store => store.theme);

  useEffect(() => {
    if (!isToasting) return;
    const hiding = setTimeout(hideToast, useToastStore.getState().duration);
    return () => clearTimeout(hiding);
  }, [isToasting, hideToast]);
  useEffect(() => {
    if (isToasting && msg) AccessibilityInfo.announceForAccessibility(msg);
  }, [isToasting, msg]);

  if (!isToasting) return null;
  return (
    <View pointerEvents="none" style={styles.strip}>
      <View style={[styles.bubble, { backgroundColor: colors.text.level1 }]}>
        <Text style={[textStyle.auxiliaryLarge, styles.text, { color: colors.text.level7 }]}>{msg}</Text>
      </View>
    </View>
  );
}

const styles = StyleSheet.create({
  strip: { position: 'absolute', bottom: 420, width: '100%', alignItems: 'center', paddingHorizontal: 24 },
  bubble: { borderRadius: 20, paddingHorizontal: 20, paddingVertical: 10 },
  text: { textAlign: 'center' },
});
