import type { DateSource } from './DateWheels';
import { daysIn, parseCustomDate, ScrollPickerTimeMode } from './dateText';

export interface DateRange extends DateSource {
  getMinDate(): Date;
  getMaxDate(): Date;
  /**
   * The rows of each wheel around a date. The first and the last year may lack months, and their first and last months
   * days.
   */
  getDateData(date: Date): string[][];
  /** Moves a date outside the range to the nearer end. */
  clipDate(date: Date): Date;
}

const wheelCounts = {
  [ScrollPickerTimeMode.Year]: 1,
  [ScrollPickerTimeMode.Month]: 2,
  [ScrollPickerTimeMode.Date]: 3,
  [ScrollPickerTimeMode.LatestWeek]: 0,
};

const dayMs = 86_400_000;

const partsOf = (date: Date) => [date.getFullYear(), date.getMonth() + 1, date.getDate()] as const;

const numbers = (first: number, last: number) =>
  Array.from({ length: Math.max(0, last - first + 1) }, (_, index) => String(first + index));

/** The wheels for year, month and day, limited to the time between two dates. */
export function dateRange(mode: ScrollPickerTimeMode, minDate: Date, maxDate: Date): DateRange {
  const wheelCount = wheelCounts[mode];
  const [minYear, minMonth, minDay] = partsOf(minDate);
  const [maxYear, maxMonth, maxDay] = partsOf(maxDate);
  const years = numbers(minYear, maxYear);

  const getDateData = (date: Date) => {
    const [year, month] = partsOf(date);
    const isFirstMonth = year === minYear && month === minMonth;
    const isLastMonth = year === maxYear && month === maxMonth;
    return [
      years,
      numbers(year === minYear ? minMonth : 1, year === maxYear ? maxMonth : 12),
      numbers(isFirstMonth ? minDay : 1, isLastMonth ? maxDay : daysIn(year, month - 1)),
    ].slice(0, wheelCount);
  };

  return {
    getMinDate: () => minDate,
    getMaxDate: () => maxDate,
    getDateData,
    getValueCols: date => ({
      cols: getDateData(date),
      values: partsOf(date).slice(0, wheelCount).map(String),
    }),
    read: values => parseCustomDate(values.join('-'), mode),
    clipDate(date) {
      if (wheelCount === 0) return date;
      if (date.getTime() + dayMs <= minDate.getTime()) return new Date(minDate);
      if (date.getTime() >= maxDate.getTime() + dayMs) return new Date(maxDate);
      return date;
    },
  };
}
