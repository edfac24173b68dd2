import { useTimer } from '@norvane/sdk/src/common/useTimer';
import { Children, type ReactNode, useEffect, useEffectEvent, useRef, useState } from 'react';
import {
  ScrollView,
  type ScrollViewProps,
  type StyleProp,
  StyleSheet,
  useWindowDimensions,
  View,
  type ViewStyle,
} from 'react-native';

interface CarouselProps extends Pick<ScrollViewProps, 'keyboardShouldPersistTaps'> {
  /** Each child is a page. */
  children?: ReactNode;
  width?: number;
  height?: number;
  autoPlay?: boolean;
  /** How long a page stays, in milliseconds. */
  interval?: number;
  incatorColor?: string;
  activeIndicatorColor?: string;
  indicatorSize?: number;
  onScrollBeginDrag?: () => void;
  style?: StyleProp<ViewStyle>;
  cardStyle?: StyleProp<ViewStyle>;
  indicatorWrapStyle?: StyleProp<ViewStyle>;
}

const restartMs = 500;

/** Pages side by side that move on by themselves, until a finger takes over. */
export function Carousel({
  children,
  height = 200,
  autoPlay = true,
  interval = 3000,
  keyboardShouldPersistTaps = 'always',
  onScrollBeginDrag,
  ...props
}: CarouselProps) {
  const window = useWindowDimensions();
  const { width = window.width } = props;
  const pages = Children.toArray(children);
  const [current, setCurrent] = useState(0);
  const latest = useEffectEvent(() => current);
  const scroller = useRef<ScrollView>(null);
  // When the width changes, the current page is at another offset.
  useEffect(() => scroller.current?.scrollTo({ x: latest() * width, animated: false }), [width]);
  const { rests, stop } = useAutoPlay(autoPlay && pages.length > 1, interval, () => {
    const next = (current + 1) % pages.length;
    scroller.current?.scrollTo({ x: next * width, animated: next !== 0 });
    setCurrent(next);
  });

  return (
    <View style={[{ width, height: height + dotsHeight }, props.style]}>
      <View style={props.cardStyle}>
        <ScrollView
          ref={scroller}
          horizontal
          pagingEnabled
          showsHorizontalScrollIndicator={false}
          keyboardShouldPersistTaps={keyboardShouldPersistTaps}
          onTouchStart={stop}
          onScrollBeginDrag={() => onScrollBeginDrag?.()}
          onMomentumScrollEnd={({ nativeEvent: { contentOffset } }) => {
            setCurrent(nearestPage(contentOffset.x / width, pages.length));
            rests();
          }}
          style={{ width, height }}
        >
          {pages.map((page, at) => (
            // biome-ignore lint/suspicious/noArrayIndexKey: a page is its place.
            <View key={at} style={{ width, height }}>
              {page}
            </View>
          ))}
        </ScrollView>
      </View>
      {pages.length > 1 && <Dots {...props} count={pages.length} current={current} />}
    </View>
  );
}

/** The offset may differ from that of the page by a fraction of a pixel. */
const nearestPage = (place: number, count: number) => Math.min(Math.max(Math.round(place), 0), count - 1);

/** Turns the page at each interval. After each movement, it stops for a moment. */
function useAutoPlay(isOn: boolean, interval: number, turn: () => void) {
  const [isPlaying, setIsPlaying] = useState(true);
  const restart = useTimer();
  const tick = useEffectEvent(turn);
  useEffect(() => {
    if (!isOn || !isPlaying) return undefined;
    const timer = setInterval(() => tick(), interval);
    return () => clearInterval(timer);
  }, [isOn, interval, isPlaying]);
  const stop = () => setIsPlaying(false);
  return {
    stop,
    rests() {
      stop();
      restart.start(() => setIsPlaying(true), restartMs);
    },
  };
}

interface DotsProps
  extends Pick<
    CarouselProps,
    'incatorColor' | 'activeIndicatorColor' | 'indicatorSize' | 'indicatorWrapStyle'
  > {
  count: number;
  current: number;
}

function Dots({
  count,
  current,
  incatorColor = '#cccccc',
  activeIndicatorColor = 'orange',
  indicatorSize: size = 6,
  indicatorWrapStyle,
}: DotsProps) {
  const dot = { width: size, height: size, borderRadius: size / 2, marginHorizontal: size / 2 };
  return (
    <View style={[styles.dots, indicatorWrapStyle]}>
      {Array.from({ length: count }, (_, at) => (
        <View
          // biome-ignore lint/suspicious/noArrayIndexKey: a dot is its place.
          key={at}
          style={[dot, { backgroundColor: at === current ? activeIndicatorColor : incatorColor }]}
        />
      ))}
    </View>
  );
}

const dotsHeight = 24;

const styles = StyleSheet.create({
  dots: { height: dotsHeight, flexDirection: 'row', alignItems: 'center', justifyContent: 'center' },
});
