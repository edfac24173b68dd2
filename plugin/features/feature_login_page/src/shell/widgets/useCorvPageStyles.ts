import { isRTLLanguage } from '@norvane/sdk/src/strings/isRTLLanguage';
import { useLanguageStore } from '@norvane/sdk/src/strings/useLanguageStore';
import { StyleSheet, type TextStyle, type ViewStyle } from 'react-native';
import type { LoginTheme } from '../theme/LoginTheme';
import { useThemeStore } from '../theme/useThemeStore';

/** The styles that all sign-in pages share, for the direction of the language. */
export function useCorvPageStyles() {
  const theme = useThemeStore(store => store.theme);
  const isRTL = useLanguageStore(isRTLLanguage);
  const { leftToRight, rightToLeft } = stylesOf(theme);
  return isRTL ? rightToLeft : leftToRight;
}

const built = new Map<LoginTheme, ReturnType<typeof buildStyles>>();

/** Cached for each theme, since every widget of a page reads them. */
function stylesOf(theme: LoginTheme) {
  const styles = built.get(theme) ?? buildStyles(theme);
  built.set(theme, styles);
  return styles;
}

function buildStyles(theme: LoginTheme) {
  const shared = sharedStyles(theme);
  return {
    leftToRight: StyleSheet.create({
      ...shared,
      inputWithBorderNomal: { ...shared.inputWithBorderNomal, flexDirection: 'row' },
      inputContentLabel: { ...shared.inputContentLabel, marginRight: 16 },
      welcomeContainer: { alignItems: 'flex-start', marginTop: 144 },
      logoImage: { marginTop: 12, marginHorizontal: 32, alignSelf: 'flex-start' },
    }),
    rightToLeft: StyleSheet.create({
      ...shared,
      inputWithBorderNomal: { ...shared.inputWithBorderNomal, flexDirection: 'row-reverse' },
      inputContentLabel: { ...shared.inputContentLabel, marginLeft: 16 },
      inputContent: { ...shared.inputContent, textAlign: 'right', writingDirection: 'rtl' },
      welcomeContainer: { alignItems: 'flex-end', marginTop: 133 },
      logoImage: { marginTop: 12, marginHorizontal: 32, alignSelf: 'flex-end' },
    }),
  };
}

function sharedStyles({ colors, textStyle }: LoginTheme) {
  const { level1, level2, level3, level7 } = colors.text;
  return {
    pageContainer: { position: 'relative', height: '100%', flex: 1 } satisfies ViewStyle,
    inputWithBorderNomal: {
      height: 48,
      paddingHorizontal: 20,
      borderRadius: 24,
      borderWidth: 0.5,
      borderColor: level3,
      alignItems: 'center',
    } satisfies ViewStyle,
    regionLabel: { ...textStyle.titleGroupSmallLight, color: colors.system.basic.primary },
    inputContentLabel: { ...textStyle.titleGroupLight, color: level3 } as TextStyle,
    inputContent: { ...textStyle.titleGroupLight, color: level1 } as TextStyle,
    assistText: { ...textStyle.auxiliarySmall, color: level3 },
    agreementText: { ...textStyle.auxiliarySmall, color: level1 },
    btnContrast: {
      height: 48,
      borderRadius: 40,
      backgroundColor: level1,
      alignItems: 'center',
      justifyContent: 'center',
    } satisfies ViewStyle,
    btnContrastText: { ...textStyle.titleGroupBold, color: level7 },
    welcomeText: { ...textStyle.titleGroupLight, color: level2, marginHorizontal: 32 },
    btnStrokeBg: {
      height: 48,
      borderRadius: 24,
      borderWidth: 0.66,
      borderColor: colors.seperator.line,
      alignItems: 'center',
      justifyContent: 'center',
    } satisfies ViewStyle,
    btnStrokeText: { ...textStyle.titleGroupBold, color: level1 },
  };
}
