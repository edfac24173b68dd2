import type { Metrics } from 'react-native-safe-area-context';
import { insets } from '../insets';

/**
 * The window's size and insets for the first render. Phones know them from the start; a browser would measure them
 * first.
 */
export const initialWindowMetrics: Metrics = {
  frame: { x: 0, y: 0, width: innerWidth, height: innerHeight },
  insets,
};
