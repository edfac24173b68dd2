/*
 * Centres a spinner over the whole parent and announces the wait to screen readers. Mount it only
 * while something loads, as it has no switch of its own.
 */
import { spinner } from '@norvane/ui/src/feedback/spinner';
import { useSpokenWait } from '@norvane/ui/src/feedback/useSpokenWait';
import { useUIThemeStore } from '@norvane/ui/src/theme/useUIThemeStore';
import LottieView from 'lottie-react-native';
import { useMemo } from 'react';
import { StyleSheet, View } from 'react-native';

/** Lies over a page that waits for its content. It takes no touches: the way back stays free. */
export function LoadingAnimationOverlay() {
  const color = useUIThemeStore(store => store.theme.colors.Labels.Primary);
  // A new render gets the same animation object as long as the colour stays, so `LottieView` isn't
  // handed a new source each time.
  const animation = useMemo(() => spinner(color), [color]);
  const label = useSpokenWait(true);
  return (
    <View accessible role="progressbar" aria-label={label} aria-busy style={styles.overlay}>
      <LottieView source={animation} style={styles.animation} autoPlay loop />
    </View>
  );
}

const styles = StyleSheet.create({
  overlay: {
    ...StyleSheet.absoluteFill,
    alignItems: 'center',
    justifyContent: 'center',
    pointerEvents: 'none',
  },
  animation: { width: 60, height: 60 },
});
