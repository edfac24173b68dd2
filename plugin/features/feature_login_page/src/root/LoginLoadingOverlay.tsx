import { useLoadingStore } from '@norvane/ui/src/feedback/useLoadingStore';
import { useSpokenWait } from '@norvane/ui/src/feedback/useSpokenWait';
import LottieView from 'lottie-react-native';
import { StyleSheet, View } from 'react-native';
import { useThemeStore } from '../shell/theme/useThemeStore';

/** Covers the pages while the plug-in is busy. */
export function LoginLoadingOverlay() {
  const isLoading = useLoadingStore(store => store.isLoading);
  const animation = useThemeStore(store => store.theme.lotties.Loading);
  const label = useSpokenWait(isLoading);
  if (!isLoading) return null;
  return (
    <View
      accessible
      role="progressbar"
      aria-label={label}
      aria-busy
      aria-modal
      accessibilityViewIsModal
      style={styles.cover}
    >
      <LottieView source={animation} autoPlay loop style={styles.animation} />
    </View>
  );
}

const styles = StyleSheet.create({
  cover: { ...StyleSheet.absoluteFill, alignItems: 'center', justifyContent: 'center' },
  animation: { width: 100, height: 100 },
});
