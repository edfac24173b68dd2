import LottieView, { type LottieViewProps } from 'lottie-react-native';
import { StyleSheet, View } from 'react-native';

interface BusyCoverProps {
  animation: LottieViewProps['source'];
  /** For screen readers. */
  label: string;
}

/** A loading animation over the whole screen, which takes all touches. */
export function BusyCover({ animation, label }: BusyCoverProps) {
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
      <LottieView source={animation} style={styles.animation} autoPlay loop />
    </View>
  );
}

const styles = StyleSheet.create({
  cover: { ...StyleSheet.absoluteFill, alignItems: 'center', justifyContent: 'center' },
  animation: { width: 100, height: 100 },
});
