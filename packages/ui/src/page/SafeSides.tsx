import type { ReactNode } from 'react';
import { View } from 'react-native';
import { useSafeAreaInsets } from 'react-native-safe-area-context';

/**
 * Keeps a page's content clear of what the phone has at its sides when it is turned: the camera, or the system's
 * buttons. The page's background stays outside, so that it reaches the edges.
 */
export function SafeSides({ children }: { children?: ReactNode }) {
  const { left, right } = useSafeAreaInsets();
  // No padding: what has an absolute position would ignore it.
  return <View style={{ flex: 1, marginLeft: left, marginRight: right }}>{children}</View>;
}
