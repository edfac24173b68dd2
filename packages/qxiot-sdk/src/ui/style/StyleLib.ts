import { Styles } from '@norvane/sdk/src/common/Styles';
import { colorsDark, colorsLight } from './colors';
import { FontStyle, FontWeight } from './FontStyle';

export type LibraryTheme = 'light' | 'dark';

/** The library's design tokens. Components read them as they draw, so each shows a new theme at its next drawing. */
class StyleLibrary {
  theme: LibraryTheme = 'light';

  readonly iconSize = Styles.iconSize;
  readonly borderRadius = Styles.borderRadius;
  readonly spacing = Styles.spacing;
  readonly fontWeight = FontWeight;
  readonly textStyle = FontStyle;

  setTheme(theme: LibraryTheme) {
    this.theme = theme;
  }

  get color() {
    return this.theme === 'dark' ? colorsDark : colorsLight;
  }

  /** The table of the other theme. */
  get reverseColor() {
    return this.theme === 'dark' ? colorsLight : colorsDark;
  }
}

export const StyleLib = new StyleLibrary();
