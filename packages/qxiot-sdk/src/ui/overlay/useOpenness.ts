import { useEffect, useEffectEvent, useState } from 'react';
import { type Animated, useAnimatedValue } from 'react-native';

type Move = (openness: Animated.Value) => Animated.CompositeAnimation;

interface Moves {
  open: Move;
  close: Move;
  /** It is gone, or was shown again on its way out. */
  onHidden?: () => void;
}

/** Keeps an overlay drawn until it has left. `openness` moves between 0 and 1, from wherever it stands. */
export function useOpenness(isVisible: boolean, moves: Moves) {
  const [isDrawn, setIsDrawn] = useState(isVisible);
  if (isVisible && !isDrawn) setIsDrawn(true);
  const openness = useAnimatedValue(0);

  const animate = useEffectEvent(() => (isVisible ? moves.open : moves.close)(openness));
  const hidden = useEffectEvent(() => moves.onHidden?.());
  // An animation stops when its view moves to another window. It is then started again from where it was.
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
