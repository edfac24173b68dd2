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
  /** Without one, that of all such buttons is recorded; null records none. */
  onPressExtraButtonClickEvent?: ClickEvent | null;
  extraButtonStyle?: StyleProp<ViewStyle>;
  /** Shows a red dot on the button. */
  hasNews?: boolean;
}

interface KitPicture {
  extraButtonIcon?: undefined;
  extraButtonAccessibilityProps?: AccessibilityProps;
}

interface OwnPicture {
  extraButtonIcon: ImageSourcePropType;
  /** Required, since the kit can't know what the page's own picture means. */
  extraButtonAccessibilityProps: AccessibilityProps & { accessibilityLabel: string };
}

/**
 * An icon button of the page at the end of the bar. Without a picture of its own, the first one shows a plus and the
 * second one dots.
 */
export type NavigationExtraButton = ExtraButton & (KitPicture | OwnPicture);

/** The settings of a page for its navigation bar, of whatever type. */
export interface NavigationBarLook {
  title?: string;
  actionTitle?: string;
  backIcon?: ImageSourcePropType;
  closeIcon?: ImageSourcePropType;
  firstExtraButton?: NavigationExtraButton;
  secondExtraButton?: NavigationExtraButton;
  /** For bars with a close button: whether there is a back button too. */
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
  /** Makes the title a button and shows a marker beside it. */
  onPressSwitchTitle?: PressCallback;
  /** Makes the title a button without a marker, for hidden functions. */
  onPressTitle?: PressCallback;
  titleNumberOfLines?: number;
  /** Shown below the title, in full. */
  subTitleInBar?: string;
  titleOpacity: Animated.AnimatedInterpolation<number>;
  /** True when the page also has this title in large letters. */
  titleRepeated: boolean;
}
