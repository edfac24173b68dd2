import type { ClickEvent } from '@norvane/sdk/src/statistics/useRecordEvent';
import type {
  AccessibilityProps,
  Animated,
  ImageSourcePropType,
  StyleProp,
  TextStyle,
  ViewStyle,
} from 'react-native';
import type { PressCallback } from '../touchables/PressCallback';

export enum NavigationBarType {
  Standard = 'standard',
  TextAction = 'textAction',
  Close = 'close',
}

interface ExtraButton {
  onPressExtraButton?: () => void;
  onPressExtraButtonClickEvent?: ClickEvent;
  extraButtonStyle?: StyleProp<ViewStyle>;
  /** A red dot. */
  hasNews?: boolean;
}

interface KitPicture {
  extraButtonIcon?: undefined;
  extraButtonAccessibilityProps?: AccessibilityProps;
}

interface OwnPicture {
  extraButtonIcon: ImageSourcePropType;
  /** Only the page knows what its picture means. */
  extraButtonAccessibilityProps: AccessibilityProps & { accessibilityLabel: string };
}

/** An icon button of the page's own at the end of its bar. The kit's pictures are a plus and, for the second, dots. */
export type NavigationExtraButton = ExtraButton & (KitPicture | OwnPicture);

/** What a page says about its bar, whatever its kind. */
export interface NavigationBarLook {
  title?: string;
  actionTitle?: string;
  backIcon?: ImageSourcePropType;
  closeIcon?: ImageSourcePropType;
  firstExtraButton?: NavigationExtraButton;
  secondExtraButton?: NavigationExtraButton;
  /** Of a bar that closes: whether it also goes back. */
  showBackButton?: boolean;
  navigationBarStyle?: StyleProp<ViewStyle>;
  navigationTitleStyle?: StyleProp<TextStyle>;
  navigationBackStyle?: StyleProp<ViewStyle>;
  navigationCloseStyle?: StyleProp<ViewStyle>;
  navigationActionContainerStyle?: StyleProp<ViewStyle>;
  navigationActionTitleStyle?: StyleProp<TextStyle>;
  backAccessibilityProps?: AccessibilityProps;
  closeAccessibilityProps?: AccessibilityProps;
  actionAccessibilityProps?: AccessibilityProps;
  switchTitleAccessibilityProps?: AccessibilityProps;
}

export interface NavigationBarProps extends NavigationBarLook {
  onPressBack?: PressCallback;
  onPressClose?: PressCallback;
  onPressAction?: PressCallback;
  /** Shows a marker beside the title. */
  onPressSwitchTitle?: PressCallback;
  /** Shows none: for what only those look for who know of it. */
  onPressTitle?: PressCallback;
  titleNumberOfLines?: number;
  titleOpacity: Animated.AnimatedInterpolation<number>;
  /** The page says the same title in large letters. */
  titleRepeated: boolean;
}
