import type { ClickEvent } from '@norvane/sdk/src/statistics/useRecordEvent';

/** The action for a press on a part of a component, and the event to record for it. */
export interface PressCallback {
  onPress?: () => void;
  clickEvent?: ClickEvent;
}
