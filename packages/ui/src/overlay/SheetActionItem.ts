import type { ClickEvent } from '@norvane/sdk/src/statistics/useRecordEvent';
import type { ImageSourcePropType } from 'react-native';

/** A row or button of a sheet. */
export interface SheetActionItem {
  text: string;
  explain?: string;
  iconSource?: ImageSourcePropType;
  isSelected?: boolean;
  clickEvent?: ClickEvent;
}
