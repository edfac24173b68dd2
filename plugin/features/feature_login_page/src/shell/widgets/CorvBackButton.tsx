import { useRTLCommonStyles } from '@norvane/sdk/src/common/useRTLCommonStyles';
import { useTexts } from '@norvane/sdk/src/strings/useTexts';
import { QXTouchableOpacity } from '@norvane/ui/src/touchables/QXTouchableOpacity';
import { Image, type StyleProp, useWindowDimensions, type ViewStyle } from 'react-native';
import { localizationStrings } from '../strings/localizationStrings';
import { useThemeStore } from '../theme/useThemeStore';
import { useLoginNavigation } from '../useLoginNavigation';
import { backButtonPlace } from './backButtonPlace';

/**
 * Goes back to the page below. That page has its button in the same place, so the second of two quick taps is ignored.
 */
export function CorvBackButton({ style }: { style?: StyleProp<ViewStyle> }) {
  const { a11y_go_back } = useTexts(localizationStrings);
  const navigation = useLoginNavigation();
  const arrow = useThemeStore(store => store.theme.images.IcPageBack);
  const { top } = backButtonPlace(useWindowDimensions().height);
  const styles = useRTLCommonStyles(
    { button: { position: 'absolute', top, left: 16, zIndex: 1 }, arrow: { width: 20, height: 20 } },
    {
      button: { position: 'absolute', top, right: 16, zIndex: 1 },
      arrow: { width: 20, height: 20, transform: [{ scaleX: -1 }] },
    },
    [top],
  );
  return (
    <QXTouchableOpacity
      accessibilityRole="button"
      accessibilityLabel={a11y_go_back}
      hitSlop={12}
      style={[styles.button, style]}
      onPress={() => navigation.goBack()}
    >
      <Image source={arrow} style={styles.arrow} />
    </QXTouchableOpacity>
  );
}
