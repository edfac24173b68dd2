import { Text } from '@norvane/sdk/src/common/Text';
import type { StyleProp, TextStyle } from 'react-native';
import type { Gradient } from './SVGGradientText';

interface GradientTextProps extends Gradient {
  text?: string;
  style?: StyleProp<TextStyle>;
}

/** Takes a gradient, and draws the text in its plain style. */
export const GradientText = ({ text, style }: GradientTextProps) =>
  text ? <Text style={style}>{text}</Text> : null;
