import { StyleSheet, type TextStyle } from 'react-native';
import { create } from 'zustand';

const { leftToRight, rightToLeft } = StyleSheet.create({
  leftToRight: { fontFamily: 'system', fontWeight: 'normal', textAlign: 'left' },
  rightToLeft: { fontFamily: 'system', fontWeight: 'normal', textAlign: 'right' },
});

/** The style that lies under each text's own. */
export const useDefaultTextStyle = create<TextStyle>(() => leftToRight);

/** Lets all texts start on the side where their language starts. */
export function adjustDefaultFont(isRTL = false): void {
  useDefaultTextStyle.setState(isRTL ? rightToLeft : leftToRight, true);
}
