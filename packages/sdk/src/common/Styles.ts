import { StyleSheet, type TextStyle } from 'react-native';
import { isAndroid } from '../platform/platform';
import { colorsDark, colorsLight } from './palettes';

/** Android draws its system font in named weights only. */
const fontWeight = {
  light: '200',
  regular: isAndroid() ? 'normal' : '400',
  medium: '500',
  semibold: isAndroid() ? 'bold' : '600',
} as const;

const text = (fontSize: number, weight: TextStyle['fontWeight'], lineHeight: number) => ({
  fontSize,
  fontWeight: weight,
  lineHeight,
});

const textStyle = StyleSheet.create({
  privacyDesc: text(10, fontWeight.regular, 14),
  privacyDescBold: text(10, fontWeight.semibold, 14),
  pictureDesc: text(12, fontWeight.regular, 17),
  contentSmall: text(12, fontWeight.regular, 17),
  contentMedium: text(14, fontWeight.regular, 20),
  contentLarge: text(16, fontWeight.regular, 23),
  auxiliarySmall: text(12, fontWeight.regular, 17),
  auxiliarySmallBold: text(12, fontWeight.semibold, 17),
  auxiliaryLarge: text(14, fontWeight.regular, 20),
  titleGroupLight: text(16, fontWeight.regular, 22),
  titleGroupBold: text(16, fontWeight.semibold, 22),
  titleGroupSmallLight: text(14, fontWeight.regular, 26),
  titleGroupSmallBold: text(14, fontWeight.semibold, 20),
  titleGroupLarge: text(18, fontWeight.regular, 25),
  titleGroupLargeBold: text(18, fontWeight.semibold, 25),
  titleLevel3Light: text(20, fontWeight.regular, 28),
  titleLevel3Bold: text(20, fontWeight.semibold, 28),
  titleLevel2: text(24, fontWeight.semibold, 34),
  titleLevel1: text(30, fontWeight.semibold, 42),
  dataDisplayType1: text(38, fontWeight.regular, 54),
  dataDisplayType2: text(48, fontWeight.regular, 68),
  dataDisplayType3: text(60, fontWeight.light, 84),
  dataDisplayType4: text(72, fontWeight.light, 101),
  buttonSmall: text(14, fontWeight.regular, 20),
  buttonSmallBold: text(14, fontWeight.semibold, 20),
  buttonLargeLight: text(16, fontWeight.regular, 22),
  buttonLargeBold: text(16, fontWeight.semibold, 23),
  paragrahPrivacy: text(10, fontWeight.regular, 18),
  paragrahImageAndText: text(12, fontWeight.regular, 22),
  paragraphTextType1: text(14, fontWeight.regular, 24),
  paragraphTextType2: text(16, fontWeight.regular, 28),
});

/** Common design tokens. The UI kit has its own. */
export const Styles = {
  iconSize: { extraSmall: 8, small: 12, medium: 16, large: 20, extraLarge: 24 },
  borderRadius: { extraSmall: 4, small: 8, medium: 12, large: 16, extraLarge: 24, superLarge: 32 },
  fontWeight,
  spacing: {
    none: 0,
    superTight: 2,
    extraTight: 4,
    tight: 8,
    baseTight: 12,
    base: 16,
    baseLoose: 20,
    loose: 24,
    extraLoose: 32,
    superLoose: 40,
  },
  paragraphSpacing: { small: 8, large: 12 },
  textStyle,
  colorsLight,
  colorsDark,
};
