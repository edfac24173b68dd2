/*
 * Blurs what lies behind a view with a CSS backdrop filter.
 */
import type { BlurViewProps } from '@react-native-community/blur';
import { View } from 'react-native-web';

/** The package's own default is 10. */
export function BlurView({ blurAmount = 10, style, ...props }: BlurViewProps) {
  // The caller's style comes last, so it wins.
  return <View {...props} style={[{ backdropFilter: `blur(${blurAmount}px)` } as never, style]} />;
}
