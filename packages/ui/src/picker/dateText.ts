export enum ScrollPickerTimeMode {
  Date = 'date',
  Month = 'month',
  Year = 'year',
  LatestWeek = 'latestWeek',
}

const patterns: Partial<Record<ScrollPickerTimeMode, RegExp>> = {
  [ScrollPickerTimeMode.Date]: /^(\d{4})-(\d{1,2})-(\d{1,2})$/,
  [ScrollPickerTimeMode.Month]: /^(\d{4})-(\d{1,2})$/,
  [ScrollPickerTimeMode.Year]: /^(\d{4})$/,
};

const twoDigits = (value: number) => String(value).padStart(2, '0');

/** Formats a date as "2024-06-09". */
export const formatDate = (date: Date): string =>
  [date.getFullYear(), twoDigits(date.getMonth() + 1), twoDigits(date.getDate())].join('-');

export const isSameDay = (a: Date, b: Date): boolean => formatDate(a) === formatDate(b);

/** The start of a day. Months count from 0. Days beyond the end of a month count on into the next. */
export function startOfDay(year: number, month: number, day: number): Date {
  const date = new Date(2000, 0);
  // The `Date` constructor takes years below 100 for 1900 to 1999.
  date.setFullYear(year, month, day);
  return date;
}

/** The number of days in a month. Months count from 0. */
export const daysIn = (year: number, month: number): number => startOfDay(year, month + 1, 0).getDate();

const clamp = (value: number, max: number) => Math.max(1, Math.min(value, max));

/**
 * Reads "2024-06-09", "2024-06" or "2024", depending on the mode. Months and days that are too high count as the last
 * one. For any other text and for dates in the future, it returns the present time.
 */
export function parseCustomDate(text: string, mode = ScrollPickerTimeMode.Date): Date {
  const now = new Date();
  const parts = patterns[mode]?.exec(text);
  if (!parts) return now;
  const [year = 0, writtenMonth = 1, writtenDay = 1] = parts.slice(1).map(Number);
  const month = clamp(writtenMonth, 12) - 1;
  const date = startOfDay(year, month, clamp(writtenDay, daysIn(year, month)));
  return date > now ? now : date;
}
