import { useWindowDimensions } from 'react-native';
import { isLowWindow } from './isLowWindow';
import { useKeyboardHeight } from './useKeyboardHeight';

const asUsual = (distance: number) => distance;
const closeTogether = (distance: number) => Math.min(distance, 6);

/**
 * The distances inside a panel with a field, made from the usual ones. Above the keyboard of a turned phone, there is
 * just enough room for the title, the field and the buttons.
 */
export function useGap(): (usual: number) => number {
  const { height } = useWindowDimensions();
  return useKeyboardHeight() > 0 && isLowWindow(height) ? closeTogether : asUsual;
}
