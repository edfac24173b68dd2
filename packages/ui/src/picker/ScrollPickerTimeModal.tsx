import type { DatePickerProps } from './DateWheels';
import { formatDate, ScrollPickerTimeMode } from './dateText';
import { PickerSheet, type PickerSheetProps } from './PickerSheet';
import { ScrollPickerLatestWeek } from './ScrollPickerLatestWeek';
import { ScrollPickerTime } from './ScrollPickerTime';

interface ScrollPickerTimeModalProps extends PickerSheetProps<Date>, Omit<DatePickerProps, 'onDateChange'> {
  mode?: ScrollPickerTimeMode;
  minDate?: Date;
  maxDate?: Date;
  /** The number of days, for the mode with the last days. */
  latestDays?: number;
}

/** A sheet for choosing a date. */
export function ScrollPickerTimeModal(props: ScrollPickerTimeModalProps) {
  const Picker = props.mode === ScrollPickerTimeMode.LatestWeek ? ScrollPickerLatestWeek : ScrollPickerTime;
  return (
    <PickerSheet
      {...props}
      given={props.date && formatDate(props.date)}
      start={props.date ?? new Date()}
      renderPicker={report => <Picker {...props} onDateChange={report} />}
    />
  );
}
