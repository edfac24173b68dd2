import type { ComponentProps } from 'react';
import { Text as PlatformText, type StyleProp, StyleSheet, type TextStyle } from 'react-native';
import { isIOS } from '../platform/platform';
import { fromTheRight } from '../text/fromTheRight';
import { keptTogether } from '../text/keptTogether';
import { useDefaultTextStyle } from './adjustDefaultFont';
import { useTextPatch } from './useTextPatch';

/** Use it for every text. It sets the font and the side where the text starts, and ignores the phone's font size. */
export function Text({
  style,
  allowFontScaling = false,
  children,
  ...others
}: ComponentProps<typeof PlatformText>) {
  const defaultStyle = useDefaultTextStyle();
  const { under, over, ...patch } = useTextPatch();
  // What can be copied stays as it was written.
  const isWording = typeof children === 'string' && !others.selectable;
  return (
    <PlatformText
      // Without it, Android breaks long words at any letter, in spite of their soft hyphens.
      android_hyphenationFrequency={isWording && children.includes('\u00ad') ? 'normal' : undefined}
      // Without it, iPhones end Korean lines within words. It concerns no other language.
      lineBreakStrategyIOS="hangul-word"
      {...others}
      allowFontScaling={allowFontScaling}
      {...patch}
      style={[defaultStyle, under, style, isIOS() && fittingLines(style), over]}
    >
      {isWording ? inOrder(children, defaultStyle) : children}
    </PlatformText>
  );
}

function inOrder(text: string, { textAlign }: TextStyle): string {
  const whole = keptTogether(text);
  return textAlign === 'right' ? fromTheRight(whole) : whole;
}

/**
 * On iPhones, the box of a text can be a hair lower than its lines, which then lose the last one. So the lines are made
 * lower by more than that.
 */
function fittingLines(style: StyleProp<TextStyle>): TextStyle | undefined {
  const lineHeight = StyleSheet.flatten(style)?.lineHeight;
  return lineHeight ? { lineHeight: lineHeight - 0.002 } : undefined;
}
