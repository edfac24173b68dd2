import { Text } from '@norvane/sdk/src/common/Text';
import { adjustments } from '@norvane/ui/src/picker/adjustments';
import { useChoice } from '@norvane/ui/src/picker/useChoice';
import { useRef } from 'react';
import {
  type GestureResponderEvent,
  type Insets,
  type StyleProp,
  StyleSheet,
  type TextStyle,
  useWindowDimensions,
  View,
  type ViewStyle,
} from 'react-native';
import { StyleLib } from '../style/StyleLib';
import { fractionOf, type SliderRange, valueAt } from './sliderSteps';

interface SliderProps extends SliderRange {
  value: number;
  /** By default 40 less than the window's width. */
  sliderWidth?: number;
  /** The thumb is as wide as the slider is high. */
  sliderHeight?: number;
  /** The width of the ring around the thumb. */
  sliderPadding?: number;
  trackColor?: string;
  /** Shows the value in the thumb, or `showValue` if that is given. */
  shouldShowValue?: boolean;
  showValue?: string;
  onSliderMove?: (value: number) => void;
  onSliderComplete?: (value: number) => void;
  touchStart?: () => void;
  touchEnd?: () => void;
  containerStyle?: StyleProp<ViewStyle>;
  trackStyle?: StyleProp<ViewStyle>;
  thumbStyle?: StyleProp<ViewStyle>;
  valueStyle?: StyleProp<TextStyle>;
  hitSlop?: Insets;
  /** What the value is for, for screen readers. */
  accessibilityLabel?: string;
}

const yes = () => true;
const no = () => false;
const aroundSlider = { top: 10, bottom: 10, left: 20, right: 20 };

/** A value that can be dragged. It stays where the finger leaves it, until the owner passes another `value`. */
export function Slider({
  sliderHeight = 40,
  sliderPadding = 2,
  shouldShowValue = false,
  hitSlop = aroundSlider,
  accessibilityLabel,
  ...props
}: SliderProps) {
  const window = useWindowDimensions();
  const { sliderWidth = window.width - 40 } = props;
  const { value: given, min, max, step, showValue } = props;
  const { system, component, text } = StyleLib.color;
  const { trackColor = system.basic.highlight } = props;
  const { choice: value, latest, choose } = useChoice(String(given), () => given);
  const travel = sliderWidth - sliderHeight;
  const handlers = useFinger(props, x => (x - sliderHeight) / travel, latest, choose);
  const turn = (steps: number) => {
    const next = valueAt(fractionOf(latest() + steps * step, props), props);
    if (next === latest()) return;
    choose(next);
    props.onSliderMove?.(next);
    props.onSliderComplete?.(next);
  };
  return (
    <View
      {...handlers}
      accessible
      accessibilityRole="adjustable"
      accessibilityLabel={accessibilityLabel}
      accessibilityValue={{ min, max, now: value, text: showValue || String(value) }}
      accessibilityActions={adjustments}
      onAccessibilityAction={({ nativeEvent }) => turn(nativeEvent.actionName === 'increment' ? 1 : -1)}
      hitSlop={hitSlop}
      style={[
        { width: sliderWidth, height: sliderHeight, borderRadius: sliderHeight / 2 },
        { backgroundColor: component.level4 },
        props.containerStyle,
      ]}
    >
      <View
        style={[
          styles.filled,
          { width: sliderHeight + fractionOf(value, props) * travel, height: sliderHeight },
          { borderRadius: sliderHeight / 2, backgroundColor: trackColor },
          props.trackStyle,
        ]}
      >
        <View
          style={[
            styles.thumb,
            { width: sliderHeight, height: sliderHeight, borderRadius: sliderHeight / 2 },
            {
              borderWidth: sliderPadding,
              borderColor: trackColor,
              backgroundColor: system.background.selector,
            },
            props.thumbStyle,
          ]}
        >
          {shouldShowValue && (
            <Text style={[styles.value, { color: text.level1 }, props.valueStyle]}>{showValue || value}</Text>
          )}
        </View>
      </View>
    </View>
  );
}

/** How far a finger may stray sideways as it begins to scroll. */
const stray = 4;

/**
 * The value follows the finger, which holds the thumb by its right edge. It does so once the finger has gone further
 * sideways than up or down: before that, somebody may be scrolling the page.
 */
function useFinger(
  props: SliderProps,
  fractionAt: (x: number) => number,
  latest: () => number,
  choose: (value: number) => void,
) {
  /** `value` is the one to which the finger was dragged. */
  const touch = useRef<{ x: number; pageX: number; pageY: number; value?: number }>({
    x: 0,
    pageX: 0,
    pageY: 0,
  });
  const valueBefore = useRef(0);
  const move = (value: number) => {
    if (value === latest()) return;
    choose(value);
    props.onSliderMove?.(value);
  };
  return {
    onStartShouldSetResponder: yes,
    onMoveShouldSetResponder: yes,
    onResponderTerminationRequest: no,
    onResponderGrant({ nativeEvent: { locationX: x, pageX, pageY } }: GestureResponderEvent) {
      touch.current = { x, pageX, pageY };
      valueBefore.current = latest();
      props.touchStart?.();
      // Keeps the page on Android from scrolling meanwhile.
      return true;
    },
    onResponderMove({ nativeEvent: { pageX, pageY } }: GestureResponderEvent) {
      const start = touch.current;
      const way = pageX - start.pageX;
      const isDrag = Math.abs(way) > Math.max(stray, Math.abs(pageY - start.pageY));
      if (start.value === undefined && !isDrag) return;
      start.value = valueAt(fractionAt(start.x + way), props);
      move(start.value);
    },
    onResponderRelease() {
      // A late report of the device may have replaced what the finger has chosen.
      if (touch.current.value !== undefined) move(touch.current.value);
      props.onSliderComplete?.(latest());
      props.touchEnd?.();
    },
    onResponderTerminate() {
      // On iPhones, a page that starts to scroll takes the touch away. Then the drag wasn't meant.
      if (touch.current.value !== undefined) move(valueBefore.current);
      props.touchEnd?.();
    },
    onResponderReject: () => props.touchEnd?.(),
  };
}

const styles = StyleSheet.create({
  filled: { alignItems: 'flex-end', pointerEvents: 'none' },
  thumb: { alignItems: 'center', justifyContent: 'center' },
  value: { fontSize: 14, lineHeight: 20, fontWeight: '400' },
});
