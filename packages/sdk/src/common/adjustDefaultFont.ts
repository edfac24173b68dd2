import { StyleSheet, type TextStyle } from 'react-native';
import { create } from 'zustand';
import { isRTLLanguage } from '../strings/isRTLLanguage';
import { useLanguageStore } from '../strings/useLanguageStore';

const { leftToRight, rightToLeft } = StyleSheet.create({
  leftToRight: { fontFamily: 'system', fontWeight: 'normal', textAlign: 'left' },
  rightToLeft: { fontFamily: 'system', fontWeight: 'normal', textAlign: 'right' },
});

const styleFor = (isRTL: boolean) => (isRTL ? rightToLeft : leftToRight);

/**
 * The style below each text's own. Its first value is right from the start, since the first page is drawn before
 * `adjustDefaultFont` runs.
 */
export const useDefaultTextStyle = create<TextStyle>(() =>
  styleFor(isRTLLanguage(useLanguageStore.getState())),
);

/** Aligns all texts to the side where the language starts. */
export function adjustDefaultFont(isRTL = false): void {
  useDefaultTextStyle.setState(styleFor(isRTL), true);
}
