import { TapArea } from '@norvane/ui/src/overlay/TapArea';
import type { ReactNode } from 'react';
import { Animated, type StyleProp, StyleSheet, useWindowDimensions, type ViewStyle } from 'react-native';
import { OverlayLayer, type OverlayPlace } from './OverlayLayer';
import { useOpenness } from './useOpenness';

interface BottomPanelProps {
  isVisible: boolean;
  place: OverlayPlace;
  /** What a screen reader calls it. */
  label?: string;
  /** How far below its place the sheet comes from: from below the screen unless given. */
  distance?: number;
  /** Of the dimmed layer, and of the sheet. */
  style?: StyleProp<ViewStyle>;
  sheetStyle?: StyleProp<ViewStyle>;
  /** Off where a page keeps the back key for itself. On unless set to false. */
  usesBackKey?: boolean;
  /** Asks the owner to hide it: a tap beside the sheet, or the back key. */
  onClose: () => void;
  onHidden?: () => void;
  /** Made anew each time that the panel opens. */
  children: ReactNode;
}

/** A sheet that slides up from the bottom, over a background that dims with it. */
export function BottomPanel({
  isVisible,
  place,
  label,
  distance,
  style,
  sheetStyle,
  usesBackKey = true,
  onClose,
  onHidden,
  children,
}: BottomPanelProps) {
  const { isDrawn, openness } = useOpenness(isVisible, {
    open: value => slide(value, 1, 250),
    close: value => slide(value, 0, 50),
    onHidden,
  });
  // Read while it is drawn: before the first layout a phone knows no height.
  const { height } = useWindowDimensions();
  if (!isDrawn) return null;

  const translateY = openness.interpolate({ inputRange: [0, 1], outputRange: [distance ?? height, 0] });
  return (
    <OverlayLayer place={place} label={label} onRequestClose={isVisible && usesBackKey ? onClose : undefined}>
      <Animated.View style={[styles.layer, style, { opacity: openness }]}>
        <TapArea onPress={onClose} style={styles.free} />
        <Animated.View style={[sheetStyle, { transform: [{ translateY }] }]}>{children}</Animated.View>
      </Animated.View>
    </OverlayLayer>
  );
}

const slide = (value: Animated.Value, toValue: number, duration: number) =>
  Animated.timing(value, { toValue, duration, useNativeDriver: true });

const styles = StyleSheet.create({
  layer: { ...StyleSheet.absoluteFill, backgroundColor: 'rgba(0, 0, 0, 0.4)' },
  free: { flex: 1 },
});
