import type { ClickEvent } from '@norvane/sdk/src/statistics/useRecordEvent';
import { useRecordEvent } from '@norvane/sdk/src/statistics/useRecordEvent';
import { useId } from 'react';
import type { GestureResponderEvent } from 'react-native';
import { useLoadingStore } from '../feedback/useLoadingStore';

const debounceMs = 300;

/**
 * Shared by all touchable areas: when a first tap covers a button with something else, the second tap is often still
 * meant for that button.
 */
export const lastAcceptedPress = { time: 0, touchTime: Number.NaN, button: '' };

/** When the finger was there. Only phones tell that, and not for screen readers: elsewhere it isn't a number. */
const touchTimeOf = (event: unknown) =>
  Number((event as Partial<GestureResponderEvent> | undefined)?.nativeEvent?.timestamp);

/**
 * Runs `onPress` and then records the event. With `debounceClick`, a press soon after another one is ignored. While the
 * plug-in is busy, all presses are: one can come before the loading overlay is drawn.
 */
export function useHandlePress<Event>(
  clickEvent: ClickEvent | null | undefined,
  onPress: ((event: Event) => void) | null | undefined,
  debounceClick = false,
): ((event: Event) => void) | undefined {
  const { onRecordClick } = useRecordEvent();
  const button = useId();
  if (!onPress) return undefined;
  return event => {
    if (useLoadingStore.getState().isLoading) return;
    const now = Date.now();
    const elapsed = now - lastAcceptedPress.time;
    // The difference is negative when the phone's clock was set back. Then it says nothing.
    const isSoon = elapsed >= 0 && elapsed <= debounceMs;
    // While a slow phone draws, touches wait and are then told at once. Another one on the same button is impatience.
    const touchTime = touchTimeOf(event);
    const isNext =
      button !== lastAcceptedPress.button && touchTime - lastAcceptedPress.touchTime > debounceMs;
    if (debounceClick && isSoon && !isNext) return;
    Object.assign(lastAcceptedPress, { time: now, touchTime, button });
    onPress(event);
    if (clickEvent) onRecordClick(clickEvent);
  };
}
