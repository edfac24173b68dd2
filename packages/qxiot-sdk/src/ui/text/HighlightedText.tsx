import { Text } from '@norvane/sdk/src/common/Text';
import { type StyleProp, StyleSheet, type TextStyle, View, type ViewStyle } from 'react-native';
import { StyleLib } from '../style/StyleLib';
import { SVGGradientText, type SVGGradientTextProps } from './SVGGradientText';
import { splitText } from './splitText';

interface HighlightedTextProps {
  text: string;
  /** Found in either case. */
  highlight: string;
  style?: StyleProp<TextStyle>;
  highlightStyle?: StyleProp<TextStyle>;
  /** Draws what is found with a gradient, in place of `highlightStyle`. */
  highlightGradientConfig?: Omit<SVGGradientTextProps, 'text' | 'onLayout'>;
  /** Of the row that a text with gradients is. */
  wrapStyle?: StyleProp<ViewStyle>;
}

const literally = (text: string) => new RegExp(text.replace(/[.*+\-?^${}()|[\]\\]/g, '\\$&'), 'i');

export function HighlightedText({
  text,
  highlight,
  style,
  highlightStyle,
  highlightGradientConfig,
  wrapStyle,
}: HighlightedTextProps) {
  const pieces = splitText(text, literally(highlight));
  const plainStyle = [{ color: StyleLib.color.text.level1 }, style];
  const drawn = pieces.map((piece, at) => {
    // biome-ignore-start lint/suspicious/noArrayIndexKey: a piece is its place.
    if (highlightGradientConfig && piece.isMatch)
      return <SVGGradientText key={at} {...highlightGradientConfig} text={highlight} />;
    return (
      <Text key={at} style={piece.isMatch ? [styles.found, highlightStyle] : plainStyle}>
        {piece.text}
      </Text>
    );
    // biome-ignore-end lint/suspicious/noArrayIndexKey: see above
  });
  if (highlightGradientConfig) return <View style={[styles.row, wrapStyle]}>{drawn}</View>;
  return <Text style={[styles.text, plainStyle]}>{drawn}</Text>;
}

const styles = StyleSheet.create({
  text: { fontSize: 16 },
  found: { color: 'red' },
  row: { flexDirection: 'row', alignItems: 'center' },
});
