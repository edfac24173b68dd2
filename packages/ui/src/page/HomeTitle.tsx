/*
 * Draws the title and subtitle as one block whose opacity the page controls. In return it reports
 * how many lines the title takes, from which the page works out how far to scroll before the block
 * is gone: at 30 per line, two lines give 60.
 */
import { Text } from '@norvane/sdk/src/common/Text';
import { breakableTitle } from '@norvane/sdk/src/text/breakableTitle';
import { Animated, type StyleProp, StyleSheet, type TextStyle, type ViewStyle } from 'react-native';
import { spacing } from '../theme/scales';
import { textStyle } from '../theme/textStyle';
import { useUIThemeStore } from '../theme/useUIThemeStore';

export interface HomeTitleLook {
  title?: string;
  subTitle?: string;
  homeTitleContainerStyle?: StyleProp<ViewStyle>;
  homeTitleStyle?: StyleProp<TextStyle>;
  subTitleStyle?: StyleProp<TextStyle>;
}

interface HomeTitleProps extends HomeTitleLook {
  opacity: Animated.AnimatedInterpolation<number>;
  /**
   * Called after the title is laid out, but not for a layout without lines, since a count of 0
   * would shrink the page's fade range to nothing.
   */
  onLineCount: (lines: number) => void;
}

/** The large title at the top of a page. */
export function HomeTitle({
  title,
  subTitle,
  homeTitleContainerStyle,
  homeTitleStyle,
  subTitleStyle,
  opacity,
  onLineCount,
}: HomeTitleProps) {
  const colors = useUIThemeStore(state => state.theme.colors);
  // Empty strings count as missing. Without either text the whole block goes, including its bottom
  // margin.
  if (!title && !subTitle) return null;
  return (
    <Animated.View style={[styles.container, { opacity }, homeTitleContainerStyle]}>
      {title ? (
        <Text
          accessibilityRole="header"
          onTextLayout={({ nativeEvent: { lines } }) => lines.length > 0 && onLineCount(lines.length)}
          style={[textStyle.headline1Bold, { color: colors.Labels.Primary }, homeTitleStyle]}
        >
          {breakableTitle(title)}
        </Text>
      ) : null}
      {subTitle ? (
        <Text style={[textStyle.subheadline3Regular, { color: colors.Labels.Secondary }, subTitleStyle]}>
          {subTitle}
        </Text>
      ) : null}
    </Animated.View>
  );
}

const styles = StyleSheet.create({
  container: {
    gap: spacing.spacing_12,
    marginHorizontal: spacing.spacing_24,
    marginBottom: spacing.spacing_30,
  },
});
