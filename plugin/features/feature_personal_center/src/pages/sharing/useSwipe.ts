import { isRTLLanguage } from '@norvane/sdk/src/strings/isRTLLanguage';
import { useLanguageStore } from '@norvane/sdk/src/strings/useLanguageStore';
import { useMemo } from 'react';
import { Animated, PanResponder, useAnimatedValue } from 'react-native';

export interface Swipe {
  /** How far the finger has gone since it came down; below 0 towards the end of the line. */
  dx: number;
  dy: number;
  /** How fast it goes. */
  vx: number;
}

const openOffset = -80;
const duration = 200;

/** Whether a row opens or closes under the finger, which it doesn't follow otherwise. */
function swipeOutcome({ dx, vx }: Swipe, isOpen: boolean): 'opens' | 'closes' | undefined {
  if (dx < -10 && !isOpen) return 'opens';
  if ((dx > 5 && isOpen) || dx > 30 || (dx > 15 && vx > 0.3)) return 'closes';
  return undefined;
}

const isSideways = ({ dx, dy }: Swipe) =>
  Math.abs(dx) > 3 && Math.abs(dy) < 30 && Math.abs(dx) > Math.abs(dy);

/** Lets a row slide aside, towards where lines begin. */
export function useSwipe() {
  const mirror = useLanguageStore(isRTLLanguage) ? -1 : 1;
  const offset = useAnimatedValue(0);
  return useMemo(() => {
    let isOpen = false;
    const slide = (opens: boolean, then?: () => void) => {
      isOpen = opens;
      const toValue = opens ? openOffset * mirror : 0;
      Animated.timing(offset, { toValue, duration, useNativeDriver: true }).start(then);
    };
    const { panHandlers } = PanResponder.create({
      // An open row takes taps beside its controls, and closes.
      onStartShouldSetPanResponder: () => isOpen,
      onMoveShouldSetPanResponder: (_, swipe) => isSideways(swipe),
      // On Android, the page couldn't scroll under a finger that starts on an open row.
      onShouldBlockNativeResponder: () => !isOpen,
      onPanResponderMove(_, { dx, dy, vx }) {
        const outcome = swipeOutcome({ dx: dx * mirror, dy, vx: vx * mirror }, isOpen);
        if (outcome) slide(outcome === 'opens');
      },
      onPanResponderRelease(_, { dx, dy }) {
        if (isOpen && Math.hypot(dx, dy) <= 3) slide(false);
      },
    });
    return { offset, panHandlers, open: () => slide(true), close: (then?: () => void) => slide(false, then) };
  }, [mirror, offset]);
}
