export { colorsDark, colorsIcDark, colorsIcLight, colorsLight } from './theme/colors';
export {
  borderRadius,
  fontSize,
  fontWeight,
  iconSize,
  lineHeight,
  MaxDialogHeight,
  MaxScreenWidth,
  spacing,
} from './theme/scales';
export { textStyle } from './theme/textStyle';
export { UIThemeStoreProvider, useUIThemeStore } from './theme/useUIThemeStore';
