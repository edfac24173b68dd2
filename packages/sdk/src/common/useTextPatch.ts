import type { TextProps, TextStyle } from 'react-native';
import { create } from 'zustand';

/** Settings that a device plug-in applies to all its texts. They win over a text's own props. */
interface TextPatch extends Pick<TextProps, 'allowFontScaling' | 'ellipsizeMode'> {
  /** Applied below a text's own style, which wins. */
  under?: TextStyle;
  /** Applied above a text's own style, and wins. */
  over?: TextStyle;
}

export const useTextPatch = create<TextPatch>(() => ({}));
