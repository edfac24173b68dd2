import type { ImageSourcePropType } from 'react-native';
import type { SegmentItemProps } from './SegmentItem';

/** An option's own type, colours and icon size override those of the control. */
export type SegmentOption = SegmentItemProps & {
  value?: string | number;
  /** The name for screen readers. A title bar also shows it beside the title. */
  desc?: string;
} & ({ text: string } | { icon: ImageSourcePropType });

/** The number 1 and the text "1" are the same value. */
export const indexOfValue = (options: readonly SegmentOption[], value?: string | number): number =>
  value === undefined ? -1 : options.findIndex(option => String(option.value) === String(value));

/** Options are separated by lines. The selected one needs none, because the indicator has an edge of its own. */
export const hasLineAfter = (index: number, selected: number, count: number): boolean =>
  index < count - 1 && (selected < 0 || index < selected - 1 || index > selected);
