import { Text } from '@norvane/sdk/src/common/Text';
import { StyleSheet, useWindowDimensions, View } from 'react-native';
import { OnTop } from '../overlay/OnTop';
import { useKeyboardHeight } from '../page/useKeyboardHeight';
import { useTakenHeight } from '../page/useTakenHeight';
import { spacing } from '../theme/scales';
import { textStyle } from '../theme/textStyle';
import { useUIThemeStore } from '../theme/useUIThemeStore';
import { useShownToast } from './useShownToast';

const gapAboveKeyboard = 100;

/**
 * The plug-in's toast. Mount it once, above the pages. It appears at half the screen's height, or above the keyboard if
 * that is higher.
 */
export function CorvToast() {
  const text = useShownToast();
  const colors = useUIThemeStore(state => state.theme.colors);
  const keyboardHeight = useKeyboardHeight();
  const taken = useTakenHeight(keyboardHeight);
  const windowHeight = useWindowDimensions().height;

  const bottom = Math.max(keyboardHeight + gapAboveKeyboard, windowHeight / 2) - taken;
  return (
    <OnTop>
      {text !== undefined && (
        <View style={[styles.row, { bottom }]}>
          <View style={[styles.bubble, { backgroundColor: colors.Labels.Primary }]}>
            <Text
              style={[textStyle.body2Regular, { color: colors.Backgrounds.Primary, textAlign: 'center' }]}
            >
              {text}
            </Text>
          </View>
        </View>
      )}
    </OnTop>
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
