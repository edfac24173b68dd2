import type { ClickEvent } from '@norvane/sdk/src/statistics/useRecordEvent';
import { useRecordEvent } from '@norvane/sdk/src/statistics/useRecordEvent';
import { useLoadingStore } from '../feedback/useLoadingStore';

const debounceMs = 300;

/** One for all touchables of the plug-in: a second tap is often meant for what the first one covered. */
export const lastAcceptedPress = { time: 0 };

/**
 * Runs `onPress` and then records the click. With `debounceClick` it ignores a press soon after another. While the
 * plug-in is busy it ignores all: one can come before the loading overlay is drawn.
 */
export function useHandlePress<Event>(
  clickEvent: ClickEvent | undefined,
  onPress: ((event: Event) => void) | null | undefined,
  debounceClick = false,
): ((event: Event) => void) | undefined {
  const { onRecordClick } = useRecordEvent();
  if (!onPress) return undefined;
  return event => {
    if (useLoadingStore.getState().isLoading) return;
    const now = Date.now();
    const elapsed = now - lastAcceptedPress.time;
    // A clock that was set back gives a negative time, which says nothing.
    if (debounceClick && elapsed >= 0 && elapsed <= debounceMs) return;
    lastAcceptedPress.time = now;
    onPress(event);
    if (clickEvent) onRecordClick(clickEvent);
  };
}
