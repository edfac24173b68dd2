import type { ClickEvent } from '@norvane/sdk/src/statistics/useRecordEvent';
import type { ComponentRef, Ref } from 'react';
import type {
  Image,
  ImageSourcePropType,
  ImageStyle,
  StyleProp,
  TextStyle,
  TouchableOpacityProps,
  View,
  ViewStyle,
} from 'react-native';
import type { PressCallback } from '../touchables/PressCallback';

/** The props of a row that can be pressed. It has to say how statistics record its presses. */
export type PressableRowProps = ListItemProps & ({ onPress?: undefined } | { clickEvent: ClickEvent | null });

/** The props of all rows. Each kind of row only uses those of the parts that it shows. */
export interface ListItemProps extends PressCallback {
  /** Gives access to `measure`. */
  ref?: Ref<View>;

  title: string;
  titleStyle?: StyleProp<TextStyle>;
  titleMaxNumberOfLines?: number;

  /** Adds an icon after the title. `onPress` gets the icon, so that it can measure where to show an explanation. */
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

  /** False draws the row as if it were disabled, though it can still be pressed. */
  listItemValid?: boolean;
  /** The row's position in the list, from 0, and the number of rows. Screen readers read both. */
  listItemIndex?: number;
  listNumber?: number;
  listItemStyle?: StyleProp<ViewStyle>;
  /** Props for the touchable area or the view that contains the row. They override the row's own. */
  listItemAccessibilityProps?: TouchableOpacityProps;

  pressDisabled?: boolean;
}
