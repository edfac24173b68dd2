import { useEffect, useEffectEvent, useState } from 'react';
import { type Animated, useAnimatedValue } from 'react-native';

type Move = (openness: Animated.Value) => Animated.CompositeAnimation;

interface Moves {
  open: Move;
  close: Move;
  /** Called when the overlay is gone, or when it was shown again while it was closing. */
  onHidden?: () => void;
}

/**
 * Animates an overlay: `openness` goes from 0 to 1 when it opens, and back when it closes. The owner renders it while
 * `isDrawn` is true, which is until the closing animation has ended.
 */
export function useOpenness(isVisible: boolean, moves: Moves) {
  const [isDrawn, setIsDrawn] = useState(isVisible);
  if (isVisible && !isDrawn) setIsDrawn(true);
  const openness = useAnimatedValue(0);

  const animate = useEffectEvent(() => (isVisible ? moves.open : moves.close)(openness));
  const hidden = useEffectEvent(() => moves.onHidden?.());
  // An animation stops when its view moves to another window. Then it is started again and goes on from there.
  const [handedOn, setHandedOn] = useState(0);
  // biome-ignore lint/correctness/useExhaustiveDependencies: each time anew.
  useEffect(() => {
    if (!isDrawn) return undefined;
    let isReversed = false;
    const animation = animate();
    animation.start(({ finished }) => {
      if (!finished && !isReversed) return setHandedOn(times => times + 1);
      if (isVisible) return undefined;
      if (finished) setIsDrawn(false);
      return hidden();
    });
    return () => {
      isReversed = true;
      animation.stop();
    };
  }, [isVisible, isDrawn, handedOn]);

  return { isDrawn, openness };
}
