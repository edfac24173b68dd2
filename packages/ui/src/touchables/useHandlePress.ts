import type { ClickEvent } from '@norvane/sdk/src/statistics/useRecordEvent';
import { useRecordEvent } from '@norvane/sdk/src/statistics/useRecordEvent';
import { useLoadingStore } from '../feedback/useLoadingStore';

const debounceMs = 300;

/**
 * Shared by all touchable areas: when a first tap covers a button with something else, the second tap is often still
 * meant for that button.
 */
export const lastAcceptedPress = { time: 0 };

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
  if (!onPress) return undefined;
  return event => {
    if (useLoadingStore.getState().isLoading) return;
    const now = Date.now();
    const elapsed = now - lastAcceptedPress.time;
    // The difference is negative when the phone's clock was set back. Then it says nothing.
    if (debounceClick && elapsed >= 0 && elapsed <= debounceMs) return;
    lastAcceptedPress.time = now;
    onPress(event);
    if (clickEvent) onRecordClick(clickEvent);
  };
}
