import { processColor } from 'react-native';
import { type LibraryTheme, StyleLib } from '../style/StyleLib';

/** The theme whose texts can be read on a background. If that is translucent, it is the library's theme. */
export function themeOn(background?: string): LibraryTheme {
  const argb = processColor(background);
  if (typeof argb !== 'number' || argb >>> 24 < 128) return StyleLib.theme;
  const [red = 0, green = 0, blue = 0] = [16, 8, 0].map(place => (argb >>> place) & 255);
  // Eyes see green as the brightest and blue as the darkest colour.
  return 0.299 * red + 0.587 * green + 0.114 * blue > 128 ? 'light' : 'dark';
}
