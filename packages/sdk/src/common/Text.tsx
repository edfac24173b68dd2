import type { ComponentProps } from 'react';
import { Text as PlatformText } from 'react-native';
import { keptTogether } from '../text/keptTogether';
import { useDefaultTextStyle } from './adjustDefaultFont';
import { useTextPatch } from './useTextPatch';

/** All texts of the plug-ins: in their font and direction, and of one size whatever the phone's font setting. */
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
      {...others}
      allowFontScaling={allowFontScaling}
      {...patch}
      style={[defaultStyle, under, style, over]}
    >
      {isWording ? keptTogether(children) : children}
    </PlatformText>
  );
}
