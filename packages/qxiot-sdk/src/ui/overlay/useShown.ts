import { useLayoutEffect, useRef, useState } from 'react';

/** What `show` and `hide` of a mounted overlay do. Its owner calls `hidden` once it is gone, or was shown again. */
export function useShown(startsShown = false) {
  const [isVisible, setIsVisible] = useState(startsShown);
  const isDrawn = useRef(false);
  const waiting = useRef<(() => void)[]>([]);
  // Set with the drawing itself: whoever sees the overlay may hide it before React runs other effects.
  useLayoutEffect(() => {
    isDrawn.current ||= isVisible;
  }, [isVisible]);

  const runWaiting = () => {
    for (const run of waiting.current.splice(0)) run();
  };
  return {
    isVisible,
    show() {
      setIsVisible(true);
      runWaiting();
    },
    /** False when nothing is shown: `onHidden` is then never called. */
    hide(onHidden?: () => void): boolean {
      setIsVisible(false);
      if (onHidden && isDrawn.current) waiting.current.push(onHidden);
      return isDrawn.current;
    },
    hidden() {
      isDrawn.current = isVisible;
      runWaiting();
    },
  };
}
