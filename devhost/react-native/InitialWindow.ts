import type { Metrics } from 'react-native-safe-area-context';

/** Phones know their window before anything is drawn. A browser's insets are measured, and corrected, afterwards. */
export const initialWindowMetrics: Metrics = {
  frame: { x: 0, y: 0, width: innerWidth, height: innerHeight },
  insets: { top: 0, bottom: 0, left: 0, right: 0 },
};
