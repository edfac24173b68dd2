/*
 * Draws a title bar, a segmented control and an optional footnote as one block that is dimmed and
 * disabled as a whole. The block keeps no selection: the owner passes `value`, and the option
 * found for it supplies the default subtitle and the argument of the title bar's two callbacks. A
 * tap on the control goes back to the owner as the option's value.
 */
import { Text } from '@norvane/sdk/src/common/Text';
import { type StyleProp, StyleSheet, type TextStyle, View, type ViewStyle } from 'react-native';
import { StyleLib } from '../style/StyleLib';
import { StyleManager } from '../style/StyleManager';
import { segmentControlStyles as styles } from '../style/segmentControlStyles';
import { SegmentControl, type SegmentControlProps } from './SegmentControl';
import { SegmentTitlebar, type SegmentTitlebarProps } from './SegmentTitlebar';
import { indexOfValue, type SegmentOption } from './segmentOptions';

interface Props
  extends Omit<SegmentControlProps, 'style'>,
    Omit<SegmentTitlebarProps, 'onPressSubtitle' | 'onPressQuestion'> {
  /** A text below the control. */
  footnote?: string;
  footnoteStyle?: StyleProp<TextStyle>;
  segmentControlStyle?: StyleProp<ViewStyle>;
  /**
   * Applied before the computed `paddingBottom`, `opacity` and `pointerEvents`, so it can't change
   * those three.
   */
  style?: StyleProp<ViewStyle>;
  /**
   * Reaches the control as a default `onChange`. An owner that passes `onChange` itself replaces
   * it, and this one isn't called then.
   */
  onValueChange?: (value: SegmentOption['value']) => void;
  /** Called with the selected option's value, as is `onPressQuestion`. */
  onPressSubtitle?: (value: SegmentOption['value']) => void;
  onPressQuestion?: (value: SegmentOption['value']) => void;
}

/** A segmented control with a title above it. */
export function SegmentControlWithTitlebar(props: Props) {
  const { options, value, enabled = true, footnote, footnoteStyle, onPressSubtitle } = props;
  // Undefined if no option has the value, because the index is then -1. The subtitle stays empty
  // in that case, and the callbacks get undefined.
  const selected = options[indexOfValue(options, value)];
  return (
    <View
      style={[
        styles.segmentContronWithTitlebarContainer,
        props.style,
        {
          paddingBottom: footnote ? 0 : 18,
          opacity: enabled ? 1 : 0.6,
          pointerEvents: enabled ? 'auto' : 'none',
        },
      ]}
    >
      <SegmentTitlebar
        {...props}
        subtitle={props.subtitle ?? selected?.desc}
        onPressSubtitle={onPressSubtitle && (() => onPressSubtitle(selected?.value))}
        onPressQuestion={() => props.onPressQuestion?.(selected?.value)}
      />
      <SegmentControl
        onChange={option => props.onValueChange?.(option.value)}
        {...props}
        style={[
          { backgroundColor: StyleManager.segmentControlStyle.backgroundColor },
          props.segmentControlStyle,
          // When disabled, the whole block is already dimmed.
          opaque,
        ]}
      />
      {footnote ? (
        <Text style={[foot, { color: StyleLib.color.system.basic.warning }, footnoteStyle]}>{footnote}</Text>
      ) : null}
    </View>
  );
}

/**
 * Opacities of nested views multiply: 0.6 inside 0.6 would look like 0.36. The footnote's line
 * height of 18 equals the padding that it replaces, so a footnote of one line keeps the block's
 * height.
 */
const { opaque, foot } = StyleSheet.create({
  opaque: { opacity: 1 },
  foot: { fontSize: 8, lineHeight: 18, textAlign: 'right' },
});
