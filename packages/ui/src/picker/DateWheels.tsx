import { formatDate } from './dateText';
import { type PickerLook, ScrollPicker } from './ScrollPicker';
import { useChoice } from './useChoice';

export interface DatePickerProps extends PickerLook {
  /** The date at first, now when there is none. */
  date?: Date;
  onDateChange?: (date: Date) => void;
}

/** What the wheels offer around a date. */
export interface DateSource {
  /** The rows of each wheel, and the one of each that says the date. */
  getValueCols(date: Date): { cols: string[][]; values: string[] };
  read(values: string[]): Date;
}

interface DateWheelsProps extends DatePickerProps {
  source: DateSource;
  labels: string[];
}

/** Wheels that say a date. Their owner hears it whenever one settles, and of each wheel at first. */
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

/** The date when one wheel says something else. */
function withValue(source: DateSource, date: Date, column: number, value: string): Date {
  const { values } = source.getValueCols(date);
  return source.read(values.map((other, at) => (at === column ? value : other)));
}

/**
 * The date that the wheels can say. What a wheel lacks gives way to its first row, and that can change the rows of the
 * wheels after it.
 */
function shownDate(source: DateSource, date: Date): Date {
  return source.getValueCols(date).cols.reduce((shown, _, column) => {
    const { cols, values } = source.getValueCols(shown);
    const [first] = cols[column] ?? [];
    const isThere = first === undefined || cols[column]?.includes(values[column] ?? '');
    return isThere ? shown : withValue(source, shown, column, first);
  }, date);
}
