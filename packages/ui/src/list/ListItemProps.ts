import type { ClickEvent } from '@norvane/sdk/src/statistics/useRecordEvent';
import type { ComponentRef, Ref } from 'react';
import type {
  AccessibilityProps,
  Image,
  ImageSourcePropType,
  ImageStyle,
  StyleProp,
  TextStyle,
  View,
  ViewStyle,
} from 'react-native';

/** What the rows of a list take. Each reads what belongs to the parts that it shows. */
export interface ListItemProps {
  /** Offers `measure`. */
  ref?: Ref<View>;

  title: string;
  titleStyle?: StyleProp<TextStyle>;
  titleMaxNumberOfLines?: number;

  /** Puts an icon after the title, which hands its place on the screen to `onPress`. */
  onPressInfoIcon?: { onPress: (icon: ComponentRef<typeof Image> | null) => void; clickEvent: ClickEvent };
  infoIconSource?: ImageSourcePropType;
  infoIconStyle?: StyleProp<ImageStyle>;
  infoIconContainerStyle?: StyleProp<ViewStyle>;

  iconSource?: ImageSourcePropType;
  iconWidth?: number;
  iconHeight?: number;
  iconStyle?: StyleProp<ImageStyle>;

  explain?: string;
  explainMaxNumberOfLines?: number;
  explainStyle?: StyleProp<TextStyle>;

  trailingText?: string;
  trailingTextMaxNumberOfLines?: number;
  trailingTextStyle?: StyleProp<TextStyle>;

  trailingIconSource?: ImageSourcePropType;
  trailingIconWidth?: number;
  trailingIconHeight?: number;
  trailingIconStyle?: StyleProp<ImageStyle>;

  badgeShow?: boolean;
  badgeStyle?: StyleProp<ViewStyle>;

  /** False draws the texts and the arrow as if the row were off. It can still be pressed. */
  listItemValid?: boolean;
  /** The place in the list, from 0, and the length of the list: both are spoken. */
  listItemIndex?: number;
  listNumber?: number;
  listItemStyle?: StyleProp<ViewStyle>;
  listItemAccessibilityProps?: AccessibilityProps;

  onPress?: () => void;
  clickEvent?: ClickEvent;
  pressDisabled?: boolean;
}
