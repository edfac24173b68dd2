import type { ClickEvent } from '@norvane/sdk/src/statistics/useRecordEvent';
import type { BaseSyntheticEvent } from 'react';

/** The action for a press on a part of a component, and the event to record for it. */
export interface PressCallback {
  /** Declared as a method, so that callers can also pass a handler of `GestureResponderEvent`. */
  onPress?(event?: BaseSyntheticEvent): void;
  /** Without one, the control's own event is recorded; null records none. */
  clickEvent?: ClickEvent | null;
}
