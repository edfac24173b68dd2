import { Text } from '@norvane/sdk/src/common/Text';
import type { StyleProp, TextStyle } from 'react-native';
import { StyleLib } from '../style/StyleLib';
import type { Gradient } from './SVGGradientText';

interface GradientTextProps extends Gradient {
  text?: string;
  style?: StyleProp<TextStyle>;
}

/** Draws a plain text. It accepts a gradient, but ignores it: `SVGGradientText` draws one. */
export const GradientText = ({ text, style }: GradientTextProps) =>
  text ? <Text style={[{ color: StyleLib.color.text.level1 }, style]}>{text}</Text> : null;
