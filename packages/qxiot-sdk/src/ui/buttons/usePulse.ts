import { useEffect, useMemo, useRef } from 'react';
import { Animated, Easing } from 'react-native';

interface ImageSize {
  imageWidth?: number;
  imageHeight?: number;
}

/** Replaces a width or height that is missing or 0. */
const defaultSize = 40;
const smallest = 0.8;
const halfPulseMs = 600;
const restMs = 100;

function animatedSize({ imageWidth, imageHeight }: ImageSize) {
  const full = { width: imageWidth || defaultSize, height: imageHeight || defaultSize };
  const width = new Animated.Value(full.width);
  const height = width.interpolate({
    inputRange: [full.width * smallest, full.width],
    outputRange: [full.height * smallest, full.height],
  });
  return { full, width, height };
}

/**
 * Lets an image shrink and grow until it is stopped. Starting and stopping doesn't render the button again. New
 * properties show the image in full size.
 */
export function usePulse(props: ImageSize) {
  const { full, width, height } = useMemo(() => animatedSize(props), [props]);
  const pulse = useRef({ isOn: false, animation: undefined as Animated.CompositeAnimation | undefined });
  useEffect(() => () => pulse.current.animation?.stop(), []);

  const follow = (isOn: boolean, animation: Animated.CompositeAnimation) => {
    pulse.current.animation?.stop();
    pulse.current = { isOn, animation };
    animation.start();
  };
  const moveTo = (toValue: number, duration = halfPulseMs) =>
    Animated.timing(width, {
      toValue,
      duration,
      easing: Easing.inOut(Easing.ease),
      useNativeDriver: false,
    });
  return {
    full,
    animated: { width, height },
    isPulsing: () => pulse.current.isOn,
    startAnimation() {
      const { width: fullWidth } = full;
      follow(true, Animated.loop(Animated.sequence([moveTo(fullWidth * smallest), moveTo(fullWidth)])));
    },
    endAnimation() {
      if (pulse.current.isOn)
        follow(false, Animated.sequence([Animated.delay(restMs), moveTo(full.width, 0)]));
    },
  };
}
