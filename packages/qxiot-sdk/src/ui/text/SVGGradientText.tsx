import { Text } from '@norvane/sdk/src/common/Text';
import { useEffect, useId, useState } from 'react';
import { type LayoutChangeEvent, type StyleProp, StyleSheet, type TextStyle, View } from 'react-native';
import { Defs, ForeignObject, LinearGradient, Mask, Rect, Stop, Svg } from 'react-native-svg';

/** In fractions of the text's width and height. */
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

const origin = { x: 0, y: 0 };
const percent = (fraction: number) => `${fraction * 100}%`;

/** A text through which a gradient is seen. */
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
  const drawing = useRedrawn(text);
  const letters = (color: string) => (
    <Text numberOfLines={numberOfLines} style={[textStyle, { color }]}>
      {text}
    </Text>
  );
  return (
    <View onLayout={onLayout}>
      <View onLayout={({ nativeEvent: { layout } }) => setSize(layout)}>{letters('transparent')}</View>
      <View aria-hidden style={[styles.drawing, size]}>
        <Svg key={drawing} {...size}>
          <Defs>
            <LinearGradient
              id={`${id}gradient`}
              gradientUnits="userSpaceOnUse"
              x1={percent(start.x)}
              y1={percent(start.y)}
              x2={percent(end.x)}
              y2={percent(end.y)}
            >
              <Stop offset="0" stopColor={gradientColorStart} stopOpacity={1} />
              <Stop offset="1" stopColor={gradientColorEnd} stopOpacity={1} />
            </LinearGradient>
            <Mask id={`${id}text`} maskUnits="userSpaceOnUse" x="0" y="0" width="100%" height="100%">
              <ForeignObject x="0" y="0" width="100%" height="100%">
                {letters('white')}
              </ForeignObject>
            </Mask>
          </Defs>
          <Rect width="100%" height="100%" fill={`url(#${id}gradient)`} mask={`url(#${id}text)`} />
        </Svg>
      </View>
    </View>
  );
}

/** Another number once a text has its layout: a phone's mask keeps what it held when it was made. */
function useRedrawn(text: string): number {
  const [drawing, setDrawing] = useState(0);
  // biome-ignore lint/correctness/useExhaustiveDependencies: for each text.
  useEffect(() => {
    const timer = setTimeout(() => setDrawing(last => last + 1), 10);
    return () => clearTimeout(timer);
  }, [text]);
  return drawing;
}

const styles = StyleSheet.create({
  drawing: { position: 'absolute', top: 0, left: 0, pointerEvents: 'none' },
});
