import type { ClickEvent } from '@norvane/sdk/src/statistics/useRecordEvent';
import type { GestureResponderEvent } from 'react-native';
import { useHandlePress } from './useHandlePress';

interface Press {
  onPress?: ((event: GestureResponderEvent) => void) | null;
}

interface Recorded {
  /** The event that is recorded after `onPress` has run. */
  clickEvent?: ClickEvent | null;
  /** Ignores a press within 300 ms after another one, even on another touchable area. True by default. */
  debounceClick?: boolean;
}

export type RecordedProps<Props extends Press> = Props & Recorded;

/** The props for a platform's touchable area that records its presses. */
export function useRecordedPress<Props extends Press>({
  clickEvent,
  debounceClick = true,
  ...props
}: RecordedProps<Props>) {
  return { ...props, onPress: useHandlePress(clickEvent, props.onPress, debounceClick) };
}
