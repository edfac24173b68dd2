import { colorsDark, colorsLight } from './colors';
import * as DarkImages from './darkImages';
import * as LightImages from './lightImages';

/** The personal center's own colours and pictures, besides the theme of the UI kit. */
export interface AppTheme {
  isDarkMode: boolean;
  Colors: typeof colorsLight;
  Images: typeof LightImages;
}

export const lightTheme: AppTheme = { isDarkMode: false, Colors: colorsLight, Images: LightImages };
export const darkTheme: AppTheme = { isDarkMode: true, Colors: colorsDark, Images: DarkImages };
