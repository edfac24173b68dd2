import { Dimensions, type ScaledSize } from 'react-native';

type Size = Pick<ScaledSize, 'width' | 'height'>;

/**
 * The size that a modal can cover: the whole screen's, with the system's bars. Where the window lacks more than a fifth
 * of that, other apps have the rest, and the modal ends with the window.
 */
export function modalSize(
  screen: Size = Dimensions.get('screen'),
  window: Size = Dimensions.get('window'),
): Size {
  const covered = (side: keyof Size) => (window[side] < 0.8 * screen[side] ? window[side] : screen[side]);
  return { width: covered('width'), height: covered('height') };
}
