import { commonLocalizationStrings } from '@norvane/sdk/src/strings/commonLocalizationStrings';
import { useTexts } from '@norvane/sdk/src/strings/useTexts';
import { type Ref, useImperativeHandle, useMemo, useState } from 'react';
import { type DatePickerProps, DateWheels } from './DateWheels';
import { type DateRange, dateRange } from './dateRange';
import { ScrollPickerTimeMode } from './dateText';

/** The methods for callers outside. Months count from 0. */
interface ScrollPickerTimeHandle extends DateRange {
  getMinYear(): number;
  getMaxYear(): number;
  getMinMonth(): number;
  getMaxMonth(): number;
  getMinDay(): number;
  getMaxDay(): number;
  getDefaultMinDate(): Date;
  getDefaultMaxDate(): Date;
}

interface ScrollPickerTimeProps extends DatePickerProps {
  ref?: Ref<ScrollPickerTimeHandle>;
  mode?: ScrollPickerTimeMode;
  minDate?: Date;
  /** Today by default. */
  maxDate?: Date;
}

const earliestDate = new Date(1900, 1, 1);

/** Wheels for choosing a year, a month or a day, depending on the mode. */
export function ScrollPickerTime({
  ref,
  mode = ScrollPickerTimeMode.Date,
  minDate = earliestDate,
  maxDate,
  ...props
}: ScrollPickerTimeProps) {
  const { a11y_year, a11y_month, a11y_day } = useTexts(commonLocalizationStrings);
  const [openedAt] = useState(() => new Date());
  const latestDate = maxDate ?? openedAt;
  const range = useMemo(() => dateRange(mode, minDate, latestDate), [mode, minDate, latestDate]);
  useImperativeHandle(
    ref,
    () => ({
      ...range,
      getMinYear: () => minDate.getFullYear(),
      getMaxYear: () => latestDate.getFullYear(),
      getMinMonth: () => minDate.getMonth(),
      getMaxMonth: () => latestDate.getMonth(),
      getMinDay: () => minDate.getDate(),
      getMaxDay: () => latestDate.getDate(),
      getDefaultMinDate: () => earliestDate,
      getDefaultMaxDate: () => openedAt,
    }),
    [range, minDate, latestDate, openedAt],
  );
  return <DateWheels {...props} source={range} labels={[a11y_year, a11y_month, a11y_day]} />;
}
