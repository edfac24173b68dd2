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
  style?: StyleProp<ViewStyle>;
  onValueChange?: (value: SegmentOption['value']) => void;
  /** Called with the selected option's value, as is `onPressQuestion`. */
  onPressSubtitle?: (value: SegmentOption['value']) => void;
  onPressQuestion?: (value: SegmentOption['value']) => void;
}

/** A segmented control with a title above it. */
export function SegmentControlWithTitlebar({
  title,
  subtitle,
  subtitleColor,
  tip,
  tipStyle,
  questionIcon,
  shouldShowQuestionIcon,
  questionIconStyle,
  questionIconHitSlop,
  loading,
  footnote,
  footnoteStyle,
  segmentControlStyle,
  style,
  onValueChange,
  onPressSubtitle,
  onPressQuestion,
  ...control
}: Props) {
  const { options, value, enabled = true, funcId } = control;
  const selected = options[indexOfValue(options, value)];
  return (
    <View
      style={[
        styles.segmentContronWithTitlebarContainer,
        style,
        {
          paddingBottom: footnote ? 0 : 18,
          opacity: enabled ? 1 : 0.6,
          pointerEvents: enabled ? 'auto' : 'none',
        },
      ]}
    >
      <SegmentTitlebar
        title={title}
        subtitle={subtitle ?? selected?.desc}
        subtitleColor={subtitleColor}
        tip={tip}
        tipStyle={tipStyle}
        questionIcon={questionIcon}
        shouldShowQuestionIcon={shouldShowQuestionIcon}
        questionIconStyle={questionIconStyle}
        questionIconHitSlop={questionIconHitSlop}
        loading={loading}
        funcId={funcId}
        onPressSubtitle={onPressSubtitle && (() => onPressSubtitle(selected?.value))}
        onPressQuestion={() => onPressQuestion?.(selected?.value)}
      />
      <SegmentControl
        onChange={option => onValueChange?.(option.value)}
        {...control}
        style={[
          { backgroundColor: StyleManager.segmentControlStyle.backgroundColor },
          segmentControlStyle,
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

const { opaque, foot } = StyleSheet.create({
  opaque: { opacity: 1 },
  foot: { fontSize: 8, lineHeight: 18, textAlign: 'right' },
});
