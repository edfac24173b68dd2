import type { SegmentItemProps } from './SegmentItem';

/** Its own type, colours and icon size count more than those of the control. */
export interface SegmentOption extends SegmentItemProps {
  value?: string | number;
  /** What a screen reader says, and a title bar beside its title. */
  desc?: string;
}

/** A number is the same as its text. */
export const indexOfValue = (options: readonly SegmentOption[], value?: string | number): number =>
  value === undefined ? -1 : options.findIndex(option => String(option.value) === String(value));

/** A line stands between two options, but not beside the selected one, whose shape parts it from the others. */
export const hasLineAfter = (index: number, selected: number, count: number): boolean =>
  index < count - 1 && (selected < 0 || index < selected - 1 || index > selected);
