import { Text } from '@norvane/sdk/src/common/Text';
import type { StyleProp, TextStyle } from 'react-native';
import { StyleLib } from '../style/StyleLib';
import type { Gradient } from './SVGGradientText';

interface GradientTextProps extends Gradient {
  text?: string;
  style?: StyleProp<TextStyle>;
}

/** Takes a gradient, and draws the text in its plain style. */
export const GradientText = ({ text, style }: GradientTextProps) =>
  text ? <Text style={[{ color: StyleLib.color.text.level1 }, style]}>{text}</Text> : null;
