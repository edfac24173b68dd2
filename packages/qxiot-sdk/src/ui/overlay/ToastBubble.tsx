import { announce } from '@norvane/sdk/src/common/announce';
import { Text } from '@norvane/sdk/src/common/Text';
import { OnTop } from '@norvane/ui/src/overlay/OnTop';
import { type ComponentProps, Fragment, useEffect } from 'react';
import { Animated, type StyleProp, StyleSheet, type TextStyle, View, type ViewStyle } from 'react-native';
import { ScreenCover } from './ScreenCover';

interface ToastBubbleProps {
  text: string;
  /** Set it if the component that draws this may be smaller than the screen. */
  isInPage?: boolean;
  /** Places the bubble on the screen. By default, it is at the lower edge. */
  placeStyle?: StyleProp<ViewStyle>;
  bubbleStyle: ComponentProps<typeof Animated.View>['style'];
  textStyle: StyleProp<TextStyle>;
}

/** A short text above everything that is open. Screen readers announce it. Touches pass through it. */
export function ToastBubble({
  text,
  isInPage = false,
  placeStyle,
  bubbleStyle,
  textStyle,
}: ToastBubbleProps) {
  useEffect(() => announce(text), [text]);
  const Cover = isInPage ? ScreenCover : Fragment;
  return (
    <OnTop>
      <Cover>
        <View style={[styles.screen, placeStyle]}>
          <Animated.View style={bubbleStyle}>
            <Text style={[styles.text, textStyle]}>{text}</Text>
          </Animated.View>
        </View>
      </Cover>
    </OnTop>
  );
}

const styles = StyleSheet.create({
  screen: {
    ...StyleSheet.absoluteFill,
    zIndex: 9999,
    elevation: 9999,
    alignItems: 'center',
    justifyContent: 'flex-end',
    pointerEvents: 'none',
  },
  text: { fontSize: 14, lineHeight: 20, textAlign: 'center' },
});
