import { useLayoutEffect, useRef, useState } from 'react';

/**
 * The state behind `show` and `hide` of an overlay. Its owner has to call `hidden` when the overlay is gone, or when it
 * was shown again while it was closing.
 */
export function useShown(startsShown = false) {
  const [isVisible, setIsVisible] = useState(startsShown);
  const isDrawn = useRef(false);
  const waiting = useRef<(() => void)[]>([]);
  // A layout effect, because a caller may hide the overlay as soon as it is visible, before React runs other effects.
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
    /** Returns false if nothing is shown. Then `onHidden` is never called. */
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
