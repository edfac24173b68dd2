import { Text } from '@norvane/sdk/src/common/Text';
import { useEffect } from 'react';
import { AccessibilityInfo, StyleSheet, useWindowDimensions, View } from 'react-native';
import { useKeyboardHeight } from '../page/useKeyboardHeight';
import { spacing } from '../theme/scales';
import { useUIThemeStore } from '../theme/useUIThemeStore';
import { useToastStore } from './useToastStore';

const gapAboveKeyboard = 100;

/** The plug-in's toast, mounted once above its pages. It stands at mid-height, or above a high keyboard. */
export function CorvToast() {
  const { isToasting, msg, hideToast } = useToastStore();
  const { colors, textStyle } = useUIThemeStore(state => state.theme);
  const keyboardHeight = useKeyboardHeight();
  const windowHeight = useWindowDimensions().height;

  useEffect(() => {
    if (!isToasting) return undefined;
    // A text that replaces another doesn't prolong the toast.
    const timer = setTimeout(hideToast, useToastStore.getState().duration);
    return () => clearTimeout(timer);
  }, [isToasting, hideToast]);

  useEffect(() => {
    if (isToasting && msg) AccessibilityInfo.announceForAccessibility(msg);
  }, [isToasting, msg]);

  if (!isToasting) return null;
  return (
    <View style={[styles.row, { bottom: Math.max(keyboardHeight + gapAboveKeyboard, windowHeight / 2) }]}>
      <View style={[styles.bubble, { backgroundColor: colors.Labels.Primary }]}>
        <Text style={[textStyle.body2Regular, { color: colors.Backgrounds.Primary }]}>{msg}</Text>
      </View>
    </View>
  );
}

const styles = StyleSheet.create({
  row: {
    position: 'absolute',
    left: 0,
    right: 0,
    alignItems: 'center',
    paddingHorizontal: spacing.spacing_24,
    pointerEvents: 'none',
  },
  bubble: { borderRadius: 18, paddingHorizontal: spacing.spacing_16, paddingVertical: spacing.spacing_8 },
});
