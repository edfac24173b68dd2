import type { BlurViewProps } from '@react-native-community/blur';
import { View } from 'react-native-web';

/** Ten is the package's own default. */
export function BlurView({ blurAmount = 10, style, ...props }: BlurViewProps) {
  return <View {...props} style={[{ backdropFilter: `blur(${blurAmount}px)` } as never, style]} />;
}
