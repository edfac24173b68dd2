const twoDigits = (value: number) => String(value).padStart(2, '0');

/** Month and day with the time; the year too unless it is this one. */
export function formatDateTime(time: number | string, useUtc = false): string {
  const fields = (date: Date) =>
    useUtc
      ? [
          date.getUTCFullYear(),
          date.getUTCMonth(),
          date.getUTCDate(),
          date.getUTCHours(),
          date.getUTCMinutes(),
        ]
      : [date.getFullYear(), date.getMonth(), date.getDate(), date.getHours(), date.getMinutes()];
  const [year = 0, month = 0, day, hours, minutes = 0] = fields(new Date(time));
  const [thisYear] = fields(new Date());
  return `${year === thisYear ? '' : `${year}/`}${month + 1}/${day} ${hours}:${twoDigits(minutes)}`;
}

interface DateOptions {
  format?: string;
  separator?: string;
  timeSeparator?: string;
  showSeconds?: boolean;
}

/** A local time in the format. Times of 13 digits are milliseconds, other numbers seconds. */
export function getDate(time?: number | string | null, options: DateOptions = {}): string {
  const { format = 'YYYY/MM/DD HH:mm', separator = '/', timeSeparator = ':', showSeconds = false } = options;
  const date = time ? parsed(time) : undefined;
  if (!date || Number.isNaN(date.getTime())) return '';
  const text = format
    .replace('YYYY', String(date.getFullYear()))
    .replace('MM', twoDigits(date.getMonth() + 1))
    .replace('DD', twoDigits(date.getDate()))
    .replace('HH', twoDigits(date.getHours()))
    .replace('mm', twoDigits(date.getMinutes()))
    .replace('ss', seconds => (showSeconds ? twoDigits(date.getSeconds()) : seconds));
  return text.replaceAll('/', () => separator).replaceAll(':', () => timeSeparator);
}

function parsed(time: number | string): Date {
  const digits = String(time);
  if (typeof time === 'string' && !/^\d+$/.test(time)) return new Date(time);
  return new Date(Number(time) * (digits.length === 13 ? 1 : 1000));
}
