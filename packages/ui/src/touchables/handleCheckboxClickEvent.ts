import type { ClickEvent } from '@norvane/sdk/src/statistics/useRecordEvent';
import { ClickEventID } from './ClickEventID';

/** The event to record for a tap on a checkbox. It includes the new state, unless the caller's event has its own. */
export function handleCheckboxClickEvent(clickEvent: ClickEvent | undefined, selected = false): ClickEvent {
  return {
    ...(clickEvent ?? { key: ClickEventID.checkbox }),
    params: { selected: !selected, ...clickEvent?.params },
  };
}
