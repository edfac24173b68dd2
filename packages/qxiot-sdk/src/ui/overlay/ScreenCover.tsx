import { type ReactNode, useLayoutEffect, useRef, useState } from 'react';
import { StyleSheet, useWindowDimensions, View } from 'react-native';
import { UIHelper } from '../screen/UIHelper';

/**
 * Covers the screen, wherever on it the view stands that draws this, and however the phone is turned: a page may begin
 * below a bar, and what lies over the page lies over its bar too.
 */
export function ScreenCover({ children }: { children: ReactNode }) {
  const window = useWindowDimensions();
  const place = useRef<View>(null);
  const [corner, setCorner] = useState({ x: 0, y: 0 });
  // biome-ignore lint/correctness/useExhaustiveDependencies: the phone may have been turned.
  useLayoutEffect(() => place.current?.measureInWindow((x, y) => setCorner({ x, y })), [window]);
  const { screenWidth: width, screenHeight: height } = UIHelper;
  return (
    <View ref={place} style={styles.place}>
      <View style={[styles.cover, { left: -corner.x, top: -corner.y, width, height }]}>{children}</View>
    </View>
  );
}

const styles = StyleSheet.create({
  place: { ...StyleSheet.absoluteFill, zIndex: 9999, elevation: 9999, pointerEvents: 'box-none' },
  cover: { position: 'absolute', pointerEvents: 'box-none' },
});
