import { type ComponentType, useEffect, useMemo, useRef } from 'react';
import {
  Animated,
  Easing,
  PanResponder,
  type StyleProp,
  StyleSheet,
  useAnimatedValue,
  View,
  type ViewStyle,
} from 'react-native';

interface SwipeToCloseProps {
  /** The style of the block that can be dragged: the handle and the component. */
  style?: StyleProp<ViewStyle>;
  animationDuration?: number;
  /** Called when the block was dragged away. The owner then has to remove it. */
  onClose?: () => void;
  /** Called when the finger was lifted too early and the block has returned to its place. */
  onReset?: () => void;
}

/** Puts a handle above a component, and lets a finger drag both down to close them. */
export function withSwipeToClose<Props extends object>(Content: ComponentType<Props>) {
  return function SwipeToClose({
    style,
    animationDuration = 100,
    onClose,
    onReset,
    ...props
  }: Props & SwipeToCloseProps) {
    const height = useRef(0);
    const { offset, panHandlers } = useDragDown({
      isFar: distance => distance > height.current / 2,
      settle: isClosing => ({ toValue: isClosing ? height.current : 0, duration: animationDuration }),
      onSettled: isClosing => (isClosing ? onClose : onReset)?.(),
    });
    return (
      <Animated.View
        {...panHandlers}
        onLayout={({ nativeEvent: { layout } }) => {
          height.current = layout.height;
        }}
        style={[style, { transform: [{ translateY: offset }] }]}
      >
        <View style={styles.handle}>
          <View style={styles.bar} />
        </View>
        <Content {...(props as unknown as Props)} />
      </Animated.View>
    );
  };
}

interface Drag {
  isFar: (distance: number) => boolean;
  settle: (isClosing: boolean) => { toValue: number; duration: number };
  onSettled: (isClosing: boolean) => void;
}

/** Moves with the finger, but never above the resting place. When the finger is lifted, it closes or returns. */
function useDragDown(drag: Drag) {
  const offset = useAnimatedValue(0);
  const latest = useRef(drag);
  useEffect(() => {
    latest.current = drag;
  });
  return useMemo(() => {
    let distance = 0;
    let lastY = 0;
    const settle = (isClosing: boolean) => {
      const move = { ...latest.current.settle(isClosing), easing: Easing.linear, useNativeDriver: true };
      Animated.timing(offset, move).start(({ finished }) => {
        if (finished) latest.current.onSettled(isClosing);
      });
    };
    const { panHandlers } = PanResponder.create({
      // Only vertical moves are a drag. Anything else may be a tap on a control inside.
      onMoveShouldSetPanResponder: (_, { dx, dy }) => Math.abs(dy) > 3 && Math.abs(dy) > Math.abs(dx),
      onPanResponderGrant() {
        lastY = 0;
        offset.stopAnimation(value => {
          distance = value;
        });
      },
      onPanResponderMove(_, { dy }) {
        distance = Math.max(0, distance + dy - lastY);
        lastY = dy;
        offset.setValue(distance);
      },
      onPanResponderRelease: () => settle(latest.current.isFar(distance)),
      onPanResponderTerminate: () => settle(false),
    });
    return { offset, panHandlers };
  }, [offset]);
}

const styles = StyleSheet.create({
  handle: { height: 40, alignItems: 'center', justifyContent: 'center' },
  bar: { width: 40, height: 5, borderRadius: 2.5, backgroundColor: 'rgba(155, 155, 155, 0.5)' },
});
