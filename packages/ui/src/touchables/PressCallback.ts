import type { ClickEvent } from '@norvane/sdk/src/statistics/useRecordEvent';

/** What a part of a component does when it is pressed, and what is recorded of it. */
export interface PressCallback {
  onPress?: () => void;
  clickEvent?: ClickEvent;
}
