import type { ClickEvent } from '@norvane/sdk/src/statistics/useRecordEvent';
import type { GestureResponderEvent } from 'react-native';
import { useHandlePress } from './useHandlePress';

interface Press {
  onPress?: ((event: GestureResponderEvent) => void) | null;
}

interface Recorded {
  /** Recorded when `onPress` has run. */
  clickEvent?: ClickEvent;
  /** Ignores a press within 300 ms after another, on whichever touchable that was. On unless set to false. */
  debounceClick?: boolean;
}

export type RecordedProps<Props extends Press> = Props & Recorded;

/** The props of a platform's touchable area whose presses are counted. */
export function useRecordedPress<Props extends Press>({
  clickEvent,
  debounceClick = true,
  ...props
}: RecordedProps<Props>) {
  return { ...props, onPress: useHandlePress(clickEvent, props.onPress, debounceClick) };
}
