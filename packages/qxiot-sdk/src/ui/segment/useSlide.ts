import { useLayoutEffect, useRef, useState } from 'react';
import { Animated, Easing, useAnimatedValue } from 'react-native';

/** Where the indicator stands: at its place, unless it slides to another. */
export function useSlide(place: number) {
  const position = useAnimatedValue(place);
  const [isMoving, setIsMoving] = useState(false);
  const running = useRef<Animated.CompositeAnimation>(undefined);
  // An owner that didn't take the new value sees the indicator return.
  useLayoutEffect(() => {
    if (!isMoving) position.setValue(place);
  });
  return {
    position,
    isMoving,
    /** A slide that is stopped by the next one counts as arrived, so that every choice is reported, in order. */
    slideTo(toValue: number, onArrived: () => void) {
      running.current?.stop();
      setIsMoving(true);
      const slide = Animated.timing(position, {
        toValue,
        duration: 150,
        easing: Easing.inOut(Easing.ease),
        useNativeDriver: true,
      });
      running.current = slide;
      slide.start(() => {
        running.current = undefined;
        onArrived();
        setIsMoving(false);
      });
    },
  };
}
