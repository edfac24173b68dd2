import { announce } from '@norvane/sdk/src/common/announce';
import { Text } from '@norvane/sdk/src/common/Text';
import { OnTop } from '@norvane/ui/src/overlay/OnTop';
import { type ComponentProps, Fragment, useEffect } from 'react';
import { Animated, type StyleProp, StyleSheet, type TextStyle, View, type ViewStyle } from 'react-native';
import { ScreenCover } from './ScreenCover';

interface ToastBubbleProps {
  text: string;
  /** What draws it may not fill the screen. */
  isInPage?: boolean;
  /** Where in the screen the bubble stands: at its lower edge unless this says otherwise. */
  placeStyle?: StyleProp<ViewStyle>;
  bubbleStyle: ComponentProps<typeof Animated.View>['style'];
  textStyle: StyleProp<TextStyle>;
}

/** A short text over everything that is open, which is also spoken. Touches reach what lies beneath. */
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
