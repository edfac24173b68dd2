import type { TextProps, TextStyle } from 'react-native';
import { create } from 'zustand';

/** What a device plug-in lays down for all of its texts, whatever they ask for themselves. */
interface TextPatch extends Pick<TextProps, 'allowFontScaling' | 'ellipsizeMode'> {
  /** A text's own style wins over it. */
  under?: TextStyle;
  /** Wins over a text's own style. */
  over?: TextStyle;
}

export const useTextPatch = create<TextPatch>(() => ({}));
