import LottieView from 'lottie-react-native';
import { useMemo } from 'react';
import { StyleSheet, View } from 'react-native';
import { OnTop } from '../overlay/OnTop';
import { useUIThemeStore } from '../theme/useUIThemeStore';
import { spinner } from './spinner';
import { useLoadingStore } from './useLoadingStore';
import { useSpokenWait } from './useSpokenWait';

/** A loading animation over everything that is open. It blocks all touches while it is visible. */
export function QXLoading({ visible }: { visible: boolean }) {
  const color = useUIThemeStore(state => state.theme.colors.Labels.Primary);
  const animation = useMemo(() => spinner(color, 50), [color]);
  const label = useSpokenWait(visible);

  return (
    <OnTop>
      {visible && (
        <View
          accessible
          role="progressbar"
          aria-label={label}
          aria-busy
          aria-modal
          accessibilityViewIsModal
          style={styles.overlay}
        >
          <LottieView source={animation} style={styles.animation} autoPlay loop />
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
  animation: { width: 100, height: 100 },
});
