import { Text } from '@norvane/sdk/src/common/Text';
import { isAndroid } from '@norvane/sdk/src/platform/platform';
import { keptTogether } from '@norvane/sdk/src/text/keptTogether';
import { type StyleProp, StyleSheet, type TextStyle, View, type ViewStyle } from 'react-native';
import { StyleLib } from '../style/StyleLib';
import { SVGGradientText, type SVGGradientTextProps } from './SVGGradientText';
import { splitText } from './splitText';

interface HighlightedTextProps {
  text: string;
  /** The text to highlight. Upper and lower case are the same. */
  highlight: string;
  style?: StyleProp<TextStyle>;
  highlightStyle?: StyleProp<TextStyle>;
  /** Draws the highlighted parts with a gradient, and ignores `highlightStyle`. */
  highlightGradientConfig?: Omit<SVGGradientTextProps, 'text' | 'onLayout'>;
  /** The style of the row that contains all parts if some have a gradient. */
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
  /** Screen readers get the whole text in place of its pieces. */
  const isInPieces = highlightGradientConfig !== undefined;
  const drawn = pieces.map((piece, at) => {
    // biome-ignore-start lint/suspicious/noArrayIndexKey: a piece is its place.
    if (highlightGradientConfig && piece.isMatch)
      return (
        <View key={at} aria-hidden>
          <SVGGradientText {...highlightGradientConfig} text={highlight} />
        </View>
      );
    return (
      <Text
        key={at}
        aria-hidden={isInPieces || undefined}
        style={piece.isMatch ? [style, styles.found, highlightStyle] : plainStyle}
      >
        {/* In a list: before a plain text, `Text` can put a mark, which would be in the middle of a line here. */}
        {[keptTogether(piece.text)]}
      </Text>
    );
    // biome-ignore-end lint/suspicious/noArrayIndexKey: see above
  });
  if (isInPieces) {
    return (
      <View
        // On Android, the name of a pressable row leaves out what is a stop of its own.
        accessible={isAndroid() ? undefined : true}
        collapsable={false}
        accessibilityLabel={text}
        style={[styles.row, wrapStyle]}
      >
        {drawn}
      </View>
    );
  }
  return <Text style={[styles.text, plainStyle]}>{drawn}</Text>;
}

const styles = StyleSheet.create({
  text: { fontSize: 16 },
  found: { color: 'red' },
  row: { flexDirection: 'row', alignItems: 'center' },
});
