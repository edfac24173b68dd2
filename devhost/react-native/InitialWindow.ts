import type { Metrics } from 'react-native-safe-area-context';

/**
 * The window's size and insets for the first render. Phones know them from the start; a browser would measure them
 * first.
 */
export const initialWindowMetrics: Metrics = {
  frame: { x: 0, y: 0, width: innerWidth, height: innerHeight },
  insets: { top: 0, bottom: 0, left: 0, right: 0 },
};
