import { type ColorTable, colorsDark, colorsLight } from './colors';
import * as darkImages from './darkImages';
import * as lightImages from './lightImages';
import { textStyle } from './textStyle';

export interface UITheme {
  colors: ColorTable;
  images: typeof lightImages;
  /** The same in both themes. For callers outside; in here, import it. */
  textStyle: typeof textStyle;
}

export const lightTheme: UITheme = { colors: colorsLight, images: lightImages, textStyle };
export const darkTheme: UITheme = { colors: colorsDark, images: darkImages, textStyle };
