import type { ClickEvent } from '@norvane/sdk/src/statistics/useRecordEvent';
import type { ClickEventID } from './ClickEventID';

/** The event to record for a press on a control of the kit: the caller's, which can be none, else one with this key. */
export const clickEventOf = (key: ClickEventID, given: ClickEvent | null = { key }): ClickEvent | null =>
  given;
