import LottieView from 'lottie-react-native';
import { useMemo } from 'react';
import { StyleSheet, View } from 'react-native';
import { OnTop } from '../overlay/OnTop';
import { borderRadius } from '../theme/scales';
import { useUIThemeStore } from '../theme/useUIThemeStore';
import { spinner } from './spinner';
import { useLoadingStore } from './useLoadingStore';

/** A loading animation over everything that is open. It blocks all touches while it is visible. */
export function QXLoading({ visible }: { visible: boolean }) {
  const colors = useUIThemeStore(state => state.theme.colors);
  const animation = useMemo(() => spinner(colors.Labels.Primary, 50), [colors]);

  return (
    <OnTop>
      {visible && (
        <View
          accessible
          role="progressbar"
          aria-busy
          aria-modal
          accessibilityViewIsModal
          style={styles.overlay}
        >
          <View style={[styles.plate, { backgroundColor: colors.BackgroundsElevated.Primary }]}>
            <LottieView source={animation} style={styles.animation} autoPlay loop />
          </View>
        </View>
      )}
    </OnTop>
  );
}

/** The plug-in's loading overlay. Mount it once, above the pages. */
export function CorvLoading() {
  return <QXLoading visible={useLoadingStore(state => state.isLoading)} />;
}

const styles = StyleSheet.create({
  overlay: { ...StyleSheet.absoluteFill, alignItems: 'center', justifyContent: 'center' },
  plate: { borderRadius: borderRadius.radius_24 },
  animation: { width: 100, height: 100 },
});
