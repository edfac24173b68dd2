import { TapArea } from '@norvane/ui/src/overlay/TapArea';
import type { ReactNode } from 'react';
import { Animated, type StyleProp, StyleSheet, useWindowDimensions, type ViewStyle } from 'react-native';
import { OverlayLayer, type OverlayPlace } from './OverlayLayer';
import { useOpenness } from './useOpenness';

interface BottomPanelProps {
  isVisible: boolean;
  place: OverlayPlace;
  /** The name for screen readers. */
  label?: string;
  /** How far the sheet slides up. By default, it comes from below the screen. */
  distance?: number;
  /** The style of the dimmed layer. */
  style?: StyleProp<ViewStyle>;
  /** Whether the back key closes the sheet. True by default. */
  usesBackKey?: boolean;
  /** Called for a tap beside the sheet and for the back key. The owner then hides the sheet. */
  onClose: () => void;
  onHidden?: () => void;
  /** Mounted anew each time that the panel opens. */
  children: ReactNode;
}

/** A sheet that slides up from the bottom, over a background that dims with it. */
export function BottomPanel({
  isVisible,
  place,
  label,
  distance,
  style,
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
  // Read at each rendering, because a phone doesn't know the height before its first layout.
  const { height } = useWindowDimensions();
  if (!isDrawn) return null;

  const translateY = openness.interpolate({ inputRange: [0, 1], outputRange: [distance ?? height, 0] });
  return (
    <OverlayLayer place={place} label={label} onRequestClose={isVisible && usesBackKey ? onClose : undefined}>
      <Animated.View style={[styles.layer, style, { opacity: openness }]}>
        <TapArea onPress={onClose} style={StyleSheet.absoluteFill} />
        <Animated.View style={[styles.sheet, { transform: [{ translateY }] }]}>{children}</Animated.View>
      </Animated.View>
    </OverlayLayer>
  );
}

const slide = (value: Animated.Value, toValue: number, duration: number) =>
  Animated.timing(value, { toValue, duration, useNativeDriver: true });

const styles = StyleSheet.create({
  layer: { ...StyleSheet.absoluteFill, backgroundColor: 'rgba(0, 0, 0, 0.4)' },
  sheet: { marginTop: 'auto', pointerEvents: 'box-none' },
});
