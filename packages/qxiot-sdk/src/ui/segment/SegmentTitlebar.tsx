/*
 * Draws a wrapping row with the title and, after it, either a loading animation or the subtitle,
 * the tip and a question button. Colours and text direction are read at each drawing. Taps go
 * straight to the owner's callbacks, and nothing about them is remembered here.
 */
import { Text } from '@norvane/sdk/src/common/Text';
import { spinner } from '@norvane/ui/src/feedback/spinner';
import LottieView from 'lottie-react-native';
import { useMemo } from 'react';
import {
  type ImageSourcePropType,
  type ImageStyle,
  type Insets,
  type StyleProp,
  StyleSheet,
  type TextStyle,
  View,
} from 'react-native';
import { PureImageButton } from '../buttons/buttons';
import { ConfigLoader } from '../ConfigLoader';
import { StyleLib } from '../style/StyleLib';
import { StyleManager } from '../style/StyleManager';
import { segmentControlStyles as styles } from '../style/segmentControlStyles';

export interface SegmentTitlebarProps {
  title?: string;
  /** By default the selected option's description. */
  subtitle?: string;
  subtitleColor?: string;
  /** A text after the subtitle. It can't be pressed. */
  tip?: string;
  tipStyle?: StyleProp<TextStyle>;
  questionIcon?: ImageSourcePropType;
  /**
   * False by default, so an icon alone shows no button: both are needed.
   */
  shouldShowQuestionIcon?: boolean;
  questionIconStyle?: StyleProp<ImageStyle>;
  questionIconHitSlop?: Insets;
  /** Shows an animation after the title, and nothing else. */
  loading?: boolean;
  /**
   * The beginning of the question button's id, which is "segment_control_question_button" by
   * default.
   */
  funcId?: string;
  onPressSubtitle?: () => void;
  onPressQuestion?: () => void;
}

/**
 * Enlarges the touch area around the small icon. Counted from its 12 by 12 points, that makes 15 +
 * 12 + 15 = 42 across and 10 + 12 + 10 = 32 down.
 */
const aroundQuestion = { top: 10, bottom: 10, left: 15, right: 15 };

/**
 * The title is taken out of the props here, so it has to be handed to `AfterTitle` again, where it
 * names the question button for screen readers.
 */
export function SegmentTitlebar({ title, loading = false, ...props }: SegmentTitlebarProps) {
  const { titleColor } = StyleManager.segmentControlStyle;
  return (
    <View
      style={[styles.titlebarWrap, grows, { justifyContent: ConfigLoader.isRTL ? 'flex-end' : 'flex-start' }]}
    >
      <Text style={[styles.title, shrinks, { color: titleColor }]}>{title}</Text>
      {loading ? <Waiting color={titleColor} /> : <AfterTitle {...props} title={title} />}
    </View>
  );
}

/**
 * The animation is built again only for another colour. A new source object at each drawing could
 * make the player start over.
 */
function Waiting({ color }: { color: string }) {
  const animation = useMemo(() => spinner(color), [color]);
  return <LottieView source={animation} style={styles.loadingView} autoPlay loop />;
}

/**
 * Each part appears on its own condition. Empty texts are turned into null, because React Native
 * doesn't allow a bare string inside a view.
 */
function AfterTitle({
  title,
  subtitle,
  tip,
  questionIcon,
  shouldShowQuestionIcon = false,
  funcId = 'segment_control',
  ...props
}: SegmentTitlebarProps) {
  // Shared by the subtitle and the tip, but only the tip has a style of its own that can override
  // it.
  const color = props.subtitleColor ?? StyleManager.segmentControlStyle.subtitleColor;
  // Without a handler the subtitle also gets no button role, so screen readers don't announce
  // plain text as something to press.
  const { onPressSubtitle } = props;
  return (
    <>
      {subtitle ? (
        <Text
          accessibilityRole={onPressSubtitle && 'button'}
          onPress={onPressSubtitle}
          style={[styles.subtitle, shrinks, { color }]}
        >
          {subtitle}
        </Text>
      ) : null}
      {tip ? <Text style={[styles.subtitle, shrinks, { color }, props.tipStyle]}>{tip}</Text> : null}
      {questionIcon && shouldShowQuestionIcon && (
        <PureImageButton
          image={questionIcon}
          imageWidth={12}
          imageHeight={12}
          imageStyle={[{ tintColor: StyleLib.color.text.level4 }, props.questionIconStyle]}
          hitSlop={props.questionIconHitSlop ?? aroundQuestion}
          funcId={`${funcId}_question_button`}
          accessibilityLabel={title}
          onPress={props.onPressQuestion}
          style={question}
        />
      )}
    </>
  );
}

/**
 * Texts don't shrink by default in React Native. With `shrinks`, one that is wider than the row
 * breaks into lines instead of running out of it.
 */
const { grows, shrinks, question } = StyleSheet.create({
  /** If the title is long, the rest moves to the next line. */
  grows: { flexWrap: 'wrap', height: 'auto', minHeight: 20 },
  shrinks: { flexShrink: 1 },
  question: { alignSelf: 'center', marginLeft: 2.5, marginTop: 1, backgroundColor: 'transparent' },
});
