import type { TextProps } from 'react-native';
import { StyleSheet } from 'react-native-web';
import { parameters } from '../parameters';

/** The style of a text or field, as large as the phone's font setting makes it unless it keeps its size. */
export function scaledFont({
  style,
  allowFontScaling = true,
}: Pick<TextProps, 'style' | 'allowFontScaling'>) {
  const { fontScale } = parameters;
  if (fontScale === 1 || !allowFontScaling) return style;
  const { fontSize = 14 } = StyleSheet.flatten(style) ?? {};
  return [style, { fontSize: fontSize * fontScale }];
}
