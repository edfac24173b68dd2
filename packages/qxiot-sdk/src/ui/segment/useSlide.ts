import { useLayoutEffect, useRef, useState } from 'react';
import { Animated, Easing, useAnimatedValue } from 'react-native';

/** The position of the indicator, which slides to an option when it is tapped. */
export function useSlide(place: number) {
  const position = useAnimatedValue(place);
  const [isMoving, setIsMoving] = useState(false);
  const running = useRef<Animated.CompositeAnimation>(undefined);
  // After a slide, the indicator returns unless the owner has passed the new value.
  useLayoutEffect(() => {
    if (!isMoving) position.setValue(place);
  });
  return {
    position,
    isMoving,
    /** When the next slide stops this one, `onArrived` is called, too. So every choice is reported, in order. */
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
