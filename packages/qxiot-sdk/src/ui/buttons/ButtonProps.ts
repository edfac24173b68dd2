import type { ReactNode, Ref } from 'react';
import type {
  GestureResponderEvent,
  ImageSourcePropType,
  ImageStyle,
  Insets,
  LayoutChangeEvent,
  StyleProp,
  TextLayoutEvent,
  TextStyle,
  ViewStyle,
} from 'react-native';

export interface ButtonHandle {
  /** Holds until the `enabled` property changes. */
  setEnabled(enabled: boolean): void;
  /** Lets the image pulse. */
  startAnimation(): void;
  endAnimation(): void;
}

type Press = (event: GestureResponderEvent) => void;

export interface ButtonProps {
  ref?: Ref<ButtonHandle>;
  title?: string;
  image?: ImageSourcePropType;
  imageWidth?: number;
  imageHeight?: number;
  /** Drawn on the image, which then doesn't pulse. */
  imageChild?: ReactNode;
  textColor?: string;
  selectedColor?: string;
  selected?: boolean;
  enabled?: boolean;
  shouldShowRedPoint?: boolean;
  /** The test id, and the key of the event that a press reports. */
  funcId?: string;
  /** The firmware event that a press reports. */
  eventName?: string;
  logParams?: object;
  accessibilityLabel?: string;
  /** A button unless given. */
  accessibilityRole?: 'button' | 'tab';
  /** The gap between the image and a text below it, or to its right. */
  textTop?: number;
  textLeft?: number;
  maxTextWidth?: number;
  /** 0 means no limit. */
  numberOfLines?: number;
  style?: StyleProp<ViewStyle>;
  textStyle?: StyleProp<TextStyle>;
  imageStyle?: StyleProp<ImageStyle>;
  redPointStyle?: StyleProp<ViewStyle>;
  hitSlop?: Insets | number;
  onLayout?: (event: LayoutChangeEvent) => void;
  onTextLayout?: (event: TextLayoutEvent) => void;
  onPress?: Press;
  onPressIn?: Press;
  onPressOut?: Press;
  /** Ignores a press soon after another one, on whichever touchable that was. */
  debounceClick?: boolean;
}
