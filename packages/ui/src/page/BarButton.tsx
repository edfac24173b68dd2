import {
  type AccessibilityProps,
  Image,
  type ImageSourcePropType,
  type ImageStyle,
  type StyleProp,
  StyleSheet,
  type ViewStyle,
} from 'react-native';
import type { PressCallback } from '../touchables/PressCallback';
import { QXTouchableOpacity } from '../touchables/QXTouchableOpacity';

interface BarButtonProps extends PressCallback {
  icon: ImageSourcePropType;
  iconStyle?: StyleProp<ImageStyle>;
  style?: StyleProp<ViewStyle>;
  accessibilityLabel?: string;
  accessibilityProps?: AccessibilityProps;
}

/** An icon of a navigation bar, with room for a finger. */
export function BarButton({ icon, iconStyle, style, accessibilityProps, ...touchable }: BarButtonProps) {
  return (
    <QXTouchableOpacity
      {...touchable}
      accessibilityRole="button"
      {...accessibilityProps}
      style={[styles.button, style]}
    >
      <Image source={icon} style={[styles.icon, iconStyle]} />
    </QXTouchableOpacity>
  );
}

const styles = StyleSheet.create({
  button: { width: 44, height: 44, alignItems: 'center', justifyContent: 'center' },
  icon: { width: 24, height: 24 },
});
