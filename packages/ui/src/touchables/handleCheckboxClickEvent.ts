import type { ClickEvent } from '@norvane/sdk/src/statistics/useRecordEvent';
import { ClickEventID } from './ClickEventID';
import { clickEventOf } from './clickEventOf';

/** The event to record for a tap on a checkbox. It includes the new state, unless the caller's event has its own. */
export function handleCheckboxClickEvent(
  clickEvent: ClickEvent | null | undefined,
  selected = false,
): ClickEvent | null {
  const event = clickEventOf(ClickEventID.checkbox, clickEvent);
  return event && { ...event, params: { selected: !selected, ...event.params } };
}
