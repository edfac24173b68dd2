import { StyleSheet, type TextStyle } from 'react-native';
import { create } from 'zustand';
import { isRTLLanguage } from '../strings/isRTLLanguage';
import { useLanguageStore } from '../strings/useLanguageStore';

const { leftToRight, rightToLeft } = StyleSheet.create({
  leftToRight: { fontFamily: 'system', fontWeight: 'normal', textAlign: 'left' },
  rightToLeft: { fontFamily: 'system', fontWeight: 'normal', textAlign: 'right' },
});

const styleFor = (isRTL: boolean) => (isRTL ? rightToLeft : leftToRight);

/** The style that lies under each text's own. The first page is drawn before anybody adjusts it. */
export const useDefaultTextStyle = create<TextStyle>(() =>
  styleFor(isRTLLanguage(useLanguageStore.getState())),
);

/** Lets all texts start on the side where their language starts. */
export function adjustDefaultFont(isRTL = false): void {
  useDefaultTextStyle.setState(styleFor(isRTL), true);
}
