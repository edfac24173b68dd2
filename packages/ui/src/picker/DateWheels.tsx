import { formatDate } from './dateText';
import { type PickerLook, ScrollPicker } from './ScrollPicker';
import { useChoice } from './useChoice';

export interface DatePickerProps extends PickerLook {
  /** The date that is selected at first. Today by default. */
  date?: Date;
  onDateChange?: (date: Date) => void;
}

/** The rows that the wheels offer around a date. */
export interface DateSource {
  /** The rows of each wheel, and for each wheel the row that stands for the date. */
  getValueCols(date: Date): { cols: string[][]; values: string[] };
  read(values: string[]): Date;
}

interface DateWheelsProps extends DatePickerProps {
  source: DateSource;
  labels: string[];
}

/** Wheels for choosing a date. `onDateChange` is called whenever a wheel stops, and at first once for each wheel. */
export function DateWheels({ date, onDateChange, source, ...look }: DateWheelsProps) {
  const { choice, latest, choose } = useChoice(date && formatDate(date), () => date ?? new Date());
  const { cols, values } = source.getValueCols(shownDate(source, choice));

  const select = (column: number, row: number) => {
    const value = cols[column]?.[row];
    if (value === undefined) return;
    const turned = shownDate(source, withValue(source, latest(), column, value));
    choose(turned);
    onDateChange?.(turned);
  };

  return (
    <ScrollPicker
      {...look}
      data={cols}
      selectedIndexes={cols.map((rows, column) => rows.indexOf(values[column] ?? ''))}
      onSelectItem={select}
    />
  );
}

/** The date after one wheel was turned to another value. */
function withValue(source: DateSource, date: Date, column: number, value: string): Date {
  const { values } = source.getValueCols(date);
  return source.read(values.map((other, at) => (at === column ? value : other)));
}

/**
 * The closest date that the wheels can show. If a wheel lacks the date's row, its first row is taken. That can change
 * the rows of the wheels after it.
 */
function shownDate(source: DateSource, date: Date): Date {
  return source.getValueCols(date).cols.reduce((shown, _, column) => {
    const { cols, values } = source.getValueCols(shown);
    const [first] = cols[column] ?? [];
    const isThere = first === undefined || cols[column]?.includes(values[column] ?? '');
    return isThere ? shown : withValue(source, shown, column, first);
  }, date);
}
