import { type ReactNode, useLayoutEffect, useRef, useState } from 'react';
import { StyleSheet, useWindowDimensions, View } from 'react-native';
import { UIHelper } from '../screen/UIHelper';

/**
 * Covers the whole screen, even if the parent is smaller. So an overlay of a page that begins below a bar covers the
 * bar, too.
 */
export function ScreenCover({ children }: { children: ReactNode }) {
  const window = useWindowDimensions();
  const place = useRef<View>(null);
  const [corner, setCorner] = useState({ x: 0, y: 0 });
  const measure = () => place.current?.measureInWindow((x, y) => setCorner({ x, y }));
  // biome-ignore lint/correctness/useExhaustiveDependencies: the phone may have been turned.
  useLayoutEffect(measure, [window]);
  const { screenWidth: width, screenHeight: height } = UIHelper;
  return (
    // After a turn, the room that the page leaves for the camera changes once more.
    <View ref={place} style={styles.place} onLayout={measure}>
      <View style={[styles.cover, { left: -corner.x, top: -corner.y, width, height }]}>{children}</View>
    </View>
  );
}

const styles = StyleSheet.create({
  place: { ...StyleSheet.absoluteFill, zIndex: 9999, elevation: 9999, pointerEvents: 'box-none' },
  cover: { position: 'absolute', pointerEvents: 'box-none' },
});
