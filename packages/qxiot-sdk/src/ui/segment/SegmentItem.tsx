/*
 * Draws the content of one option, an icon or a text, in the colour of its state, with an optional
 * line beside it. It keeps no state and handles no taps: the caller decides what is selected and
 * where lines go.
 */
import { Text } from '@norvane/sdk/src/common/Text';
import { Image, type ImageSourcePropType, View } from 'react-native';
import { StyleLib } from '../style/StyleLib';
import { segmentControlStyles as styles } from '../style/segmentControlStyles';

export interface SegmentItemProps {
  /** Draws the text unless set to "icon". */
  type?: 'icon' | 'text';
  text?: string;
  /**
   * If the type is "icon" and this is missing, the option stays blank: the text doesn't step in.
   */
  icon?: ImageSourcePropType;
  iconSize?: number;
  normalColor?: string;
  selectedColor?: string;
  selected?: boolean;
  /** Draws a line between this option and the next one. */
  shouldShowLine?: boolean;
}

/** One option of the segmented control. */
export function SegmentItem({
  type,
  text,
  icon,
  iconSize = 16,
  normalColor,
  selectedColor,
  selected = false,
  shouldShowLine = false,
}: SegmentItemProps) {
  // Neither colour stands in for the other, so the caller has to pass both.
  const color = selected ? selectedColor : normalColor;
  return (
    <View style={[styles.item, styles.segmentItem]}>
      {type === 'icon' ? (
        icon && <Image source={icon} style={{ width: iconSize, height: iconSize, tintColor: color }} />
      ) : (
        <Text style={[styles.segmentItemText, { color }]}>{text}</Text>
      )}
      {shouldShowLine && (
        <View style={[styles.itemSplitLine, { backgroundColor: StyleLib.color.seperator.line }]} />
      )}
    </View>
  );
}
