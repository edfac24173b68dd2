/*
 * Centres a 24-point icon in a touchable square of 44 points and can lay a small red dot over its
 * corner. The caller's styles come after the built-in ones and so win over them.
 */
import { useRTLCommonStyles } from '@norvane/sdk/src/common/useRTLCommonStyles';
import {
  type AccessibilityProps,
  Image,
  type ImageSourcePropType,
  type ImageStyle,
  type StyleProp,
  StyleSheet,
  View,
  type ViewStyle,
} from 'react-native';
import { useUIThemeStore } from '../theme/useUIThemeStore';
import type { PressCallback } from '../touchables/PressCallback';
import { QXTouchableOpacity } from '../touchables/QXTouchableOpacity';

interface BarButtonProps extends PressCallback {
  icon: ImageSourcePropType;
  iconStyle?: StyleProp<ImageStyle>;
  style?: StyleProp<ViewStyle>;
  /**
   * Reaches the touchable with the remaining props. Since accessibilityProps is spread later, it
   * can replace this label and also the button role.
   */
  accessibilityLabel?: string;
  accessibilityProps?: AccessibilityProps;
  hasNews?: boolean;
}

/** An icon button in a navigation bar, with a touch area that is larger than the icon. */
export function BarButton({
  icon,
  iconStyle,
  style,
  accessibilityProps,
  hasNews = false,
  ...touchable
}: BarButtonProps) {
  const { Functional } = useUIThemeStore(state => state.theme.colors);
  const { dot } = useRTLCommonStyles({ dot: { right: 6 } }, { dot: { left: 6 } });
  return (
    <QXTouchableOpacity
      {...touchable}
      accessibilityRole="button"
      {...accessibilityProps}
      style={[styles.button, style]}
    >
      <Image source={icon} style={[styles.icon, iconStyle]} />
      {hasNews && <View style={[styles.dot, dot, { backgroundColor: Functional.Red }]} />}
    </QXTouchableOpacity>
  );
}

/**
 * The icon spans 10 to 34 in the square. A dot 6 from the right spans 32 to 38, and 8 to 14 from
 * the top, so it overlaps the icon's corner slightly.
 */
const styles = StyleSheet.create({
  button: { width: 44, height: 44, alignItems: 'center', justifyContent: 'center' },
  icon: { width: 24, height: 24 },
  dot: { position: 'absolute', top: 8, width: 6, height: 6, borderRadius: 3 },
});
