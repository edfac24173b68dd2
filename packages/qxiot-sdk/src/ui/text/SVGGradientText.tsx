import { Text } from '@norvane/sdk/src/common/Text';
import { unseenTextColor } from '@norvane/sdk/src/common/unseenTextColor';
import { isAndroid } from '@norvane/sdk/src/platform/platform';
import { Fragment, useId, useState } from 'react';
import {
  type LayoutChangeEvent,
  type StyleProp,
  StyleSheet,
  type TextLayoutEvent,
  type TextStyle,
  View,
} from 'react-native';
import { Defs, LinearGradient, Rect, Stop, Svg, Text as SvgText } from 'react-native-svg';

/** A point on the text, from 0 to 1 of its width and height. */
interface Point {
  x: number;
  y: number;
}

export interface Gradient {
  start?: Point;
  end?: Point;
  gradientColorStart?: string;
  gradientColorEnd?: string;
}

export interface SVGGradientTextProps extends Gradient {
  text: string;
  textStyle?: StyleProp<TextStyle>;
  numberOfLines?: number;
  onLayout?: (event: LayoutChangeEvent) => void;
}

type TextLayoutLine = TextLayoutEvent['nativeEvent']['lines'][number];

const origin = { x: 0, y: 0 };
const percent = (fraction: number) => `${fraction * 100}%`;

/** A text with a colour gradient. An invisible text determines the lines, which are then drawn as a picture over it. */
export function SVGGradientText({
  text,
  textStyle,
  start = origin,
  end = origin,
  gradientColorStart,
  gradientColorEnd,
  numberOfLines,
  onLayout,
}: SVGGradientTextProps) {
  const id = useId();
  const [size, setSize] = useState({ width: 0, height: 0 });
  const [lines, setLines] = useState<TextLayoutLine[]>([]);
  const {
    fontSize = 14,
    fontWeight,
    fontFamily,
    fontStyle,
    letterSpacing,
    textDecorationLine = 'none',
    opacity,
  } = StyleSheet.flatten(textStyle) ?? {};
  return (
    <View onLayout={onLayout}>
      <Text
        numberOfLines={numberOfLines}
        onLayout={({ nativeEvent: { layout } }) => setSize({ width: layout.width, height: layout.height })}
        onTextLayout={({ nativeEvent }) => setLines(nativeEvent.lines)}
        style={[isAndroid() && styles.room, textStyle, styles.unseen]}
      >
        {text}
      </Text>
      <View aria-hidden style={[styles.drawing, size, { opacity }]}>
        <Svg {...size}>
          <Defs>
            <LinearGradient
              id={id}
              gradientUnits="userSpaceOnUse"
              x1={percent(start.x)}
              y1={percent(start.y)}
              x2={percent(end.x)}
              y2={percent(end.y)}
            >
              <Stop offset="0" stopColor={gradientColorStart} stopOpacity={1} />
              <Stop offset="1" stopColor={gradientColorEnd} stopOpacity={1} />
            </LinearGradient>
          </Defs>
          {lines.map(line => (
            <Fragment key={line.y}>
              <SvgText
                x={line.x}
                y={baselineOf(line)}
                fill={`url(#${id})`}
                fontSize={fontSize}
                fontWeight={fontWeight}
                fontFamily={fontFamily}
                fontStyle={fontStyle}
                letterSpacing={letterSpacing}
              >
                {line.text}
              </SvgText>
              {decorations
                .filter(({ name }) => textDecorationLine.includes(name))
                .map(({ name, drop }) => (
                  <Rect
                    key={name}
                    x={line.x}
                    y={baselineOf(line) + drop * fontSize}
                    width={line.width}
                    height={fontSize / 18}
                    fill={`url(#${id})`}
                  />
                ))}
            </Fragment>
          ))}
        </Svg>
      </View>
    </View>
  );
}

/** Letters are centred in the height of their line. On some platforms, `descender` is negative. */
const baselineOf = ({ y, height, ascender, descender }: TextLayoutLine) =>
  y + (height + ascender - Math.abs(descender)) / 2;

/** In pictures, phones draw texts without these lines. `drop` is the distance below the baseline, in font sizes. */
const decorations = [
  { name: 'underline', drop: 1 / 9 },
  { name: 'line-through', drop: -2 / 7 },
];

const styles = StyleSheet.create({
  /** Android counts a line too many for a text that is just as wide as its letters. */
  room: { paddingRight: 0.5 },
  unseen: { color: unseenTextColor },
  drawing: { position: 'absolute', top: 0, left: 0, pointerEvents: 'none' },
});
