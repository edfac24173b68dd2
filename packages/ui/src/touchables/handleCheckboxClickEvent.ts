import type { ClickEvent } from '@norvane/sdk/src/statistics/useRecordEvent';
import { ClickEventID } from './ClickEventID';

/** The record of a tap on a checkbox: with the state that the tap asks for, unless its owner says otherwise. */
export function handleCheckboxClickEvent(clickEvent: ClickEvent | undefined, selected = false): ClickEvent {
  return {
    ...(clickEvent ?? { key: ClickEventID.checkbox }),
    params: { selected: !selected, ...clickEvent?.params },
  };
}
