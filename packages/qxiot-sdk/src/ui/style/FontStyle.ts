/*
 * Builds the table of text styles, each with a size, a line height and mostly a weight. It is made
 * once, when the module loads, and doesn't depend on the theme; `StyleLib` offers it as
 * `textStyle`.
 */
import { isIOS } from '@norvane/sdk/src/platform/platform';
import { StyleSheet, type TextStyle } from 'react-native';

export const FontWeight = { light: '200', regular: '400', medium: '500', semibold: '600' } as const;

const { light, regular, semibold } = FontWeight;
/**
 * The platform is asked only once, at loading. Outside iOS, "bold" means 700, so these titles are
 * heavier there than the 600 of `semibold`.
 */
const platformBold = isIOS() ? '600' : 'bold';

/**
 * Without a weight, the key is left out instead of being set to undefined, which could erase the
 * weight of an earlier style when the two are merged. So (12, undefined, 22) gives just a size of
 * 12 and a line height of 22.
 */
const text = (fontSize: number, fontWeight: TextStyle['fontWeight'], lineHeight: number): TextStyle => ({
  fontSize,
  lineHeight,
  ...(fontWeight && { fontWeight }),
});

/**
 * The fractional line heights are 1.4 times the size, such as 16 × 1.4 = 22.4 and 14 × 1.4 = 19.6.
 */
export const FontStyle = StyleSheet.create({
  privacyDesc: text(10, regular, 14),
  pictureDesc: text(12, regular, 17),
  contentSmall: text(12, regular, 17),
  contentMedium: text(14, regular, 20),
  contentLarge: text(16, regular, 23),
  auxiliarySmall: text(12, regular, 17),
  auxiliaryLarge: text(14, regular, 20),
  titleGroupLight: text(16, regular, 23),
  titleGroupBold: text(16, semibold, 23),
  titleGroupSmallLight: text(14, regular, 26),
  titleGroupSmallBold: text(14, semibold, 20),
  titleGroupLargeBold: text(18, semibold, 26),
  titleLevel3Light: text(20, regular, 28),
  titleLevel3Bold: text(20, semibold, 28),
  titleLevel2: text(24, semibold, 34),
  titleLevel1: text(30, semibold, 42),
  dataDisplayType1: text(38, regular, 54),
  dataDisplayType2: text(48, regular, 68),
  dataDisplayType3: text(60, light, 84),
  dataDisplayType4: text(72, light, 101),
  buttonSmall: text(14, regular, 20),
  buttonSmallBold: text(14, semibold, 20),
  buttonLargeLight: text(16, regular, 23),
  buttonLargeBold: text(16, semibold, 23),
  paragraphPrivacy: text(10, regular, 18),
  paragraphImageText: text(12, regular, 22),
  paragraphTextType1: text(14, regular, 24),
  paragraphTextType2: text(16, regular, 28),
  // These have the default weight, or that of the platform's own titles.
  paragraphText12_400_22: text(12, undefined, 22),
  titleGroupBold16: text(16, platformBold, 22.4),
  titleGroup16: text(16, undefined, 22.4),
  smallTitleGroupBold14: text(14, platformBold, 19.6),
  font12_400_16dot8: text(12, undefined, 16.8),
  font14_400_19dot6: text(14, undefined, 19.6),
});
