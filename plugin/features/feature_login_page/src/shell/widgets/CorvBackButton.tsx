import { useRTLCommonStyles } from '@norvane/sdk/src/common/useRTLCommonStyles';
import { useTexts } from '@norvane/sdk/src/strings/useTexts';
import { QXTouchableOpacity } from '@norvane/ui/src/touchables/QXTouchableOpacity';
import { Image, type StyleProp, type ViewStyle } from 'react-native';
import { localizationStrings } from '../strings/localizationStrings';
import { useThemeStore } from '../theme/useThemeStore';
import { useLoginNavigation } from '../useLoginNavigation';

/** Leads to the page below, whose own button stands in the same place: the second of two quick taps isn't meant for it. */
export function CorvBackButton({ style }: { style?: StyleProp<ViewStyle> }) {
  const { a11y_go_back } = useTexts(localizationStrings);
  const navigation = useLoginNavigation();
  const arrow = useThemeStore(store => store.theme.images.IcPageBack);
  const styles = useRTLCommonStyles(
    { button: { position: 'absolute', top: 63, left: 16, zIndex: 1 }, arrow: { width: 20, height: 20 } },
    {
      button: { position: 'absolute', top: 63, right: 16, zIndex: 1 },
      arrow: { width: 20, height: 20, transform: [{ scaleX: -1 }] },
    },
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
