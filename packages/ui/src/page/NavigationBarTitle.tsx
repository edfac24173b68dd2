import { Text } from '@norvane/sdk/src/common/Text';
import { Animated, Image, StyleSheet } from 'react-native';
import { spacing } from '../theme/scales';
import { textStyle } from '../theme/textStyle';
import { useUIThemeStore } from '../theme/useUIThemeStore';
import { QXTouchableOpacity } from '../touchables/QXTouchableOpacity';
import type { NavigationBarProps } from './barProps';
import { useBarStyles } from './useBarStyles';

/** The small title in a navigation bar. If it can be pressed, it is a button. */
export function NavigationBarTitle({
  title,
  subTitleInBar,
  titleOpacity,
  titleRepeated,
  navigationTitleStyle,
  titleNumberOfLines = 1,
  onPressSwitchTitle,
  onPressTitle,
  switchTitleAccessibilityProps,
}: NavigationBarProps) {
  const { colors, images } = useUIThemeStore(state => state.theme);
  const { row, switchMarker } = useBarStyles();
  // An empty title must not be a button that keyboards and screen readers stop at.
  const onPress = title ? (onPressSwitchTitle ?? onPressTitle) : undefined;
  const text = (
    <Text
      accessibilityRole={onPress ? undefined : 'header'}
      numberOfLines={titleNumberOfLines}
      style={[
        textStyle.subheadline2Bold,
        { color: colors.Labels.Primary },
        styles.text,
        navigationTitleStyle,
      ]}
    >
      {title}
    </Text>
  );

  return (
    <Animated.View
      aria-hidden={!title || (titleRepeated && !onPress)}
      style={[styles.container, { opacity: titleOpacity }]}
    >
      {onPress ? (
        <QXTouchableOpacity
          {...onPress}
          accessibilityRole="button"
          accessibilityLabel={title}
          hitSlop={spacing.spacing_10}
          {...switchTitleAccessibilityProps}
          style={[row, styles.button]}
        >
          {text}
          {onPressSwitchTitle && <Image source={images.NavigationTitleSwitch} style={switchMarker} />}
        </QXTouchableOpacity>
      ) : (
        text
      )}
      {subTitleInBar ? (
        <Text style={[textStyle.caption1Regular_h12x, { color: colors.Labels.Secondary }, styles.text]}>
          {subTitleInBar}
        </Text>
      ) : null}
    </Animated.View>
  );
}

const styles = StyleSheet.create({
  container: { flex: 1, alignItems: 'center', paddingHorizontal: spacing.spacing_10 },
  button: { maxWidth: '100%' },
  text: { flexShrink: 1, textAlign: 'center' },
});
