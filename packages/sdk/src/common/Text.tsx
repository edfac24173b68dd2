import type { ComponentProps } from 'react';
import { Text as PlatformText } from 'react-native';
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
      {...others}
      allowFontScaling={allowFontScaling}
      {...patch}
      style={[defaultStyle, under, style, over]}
    >
      {isWording ? keptTogether(children) : children}
    </PlatformText>
  );
}
