import { commonLocalizationStrings } from '../strings/commonLocalizationStrings';
import { isRTLLanguage } from '../strings/isRTLLanguage';

const twoDigits = (value: number) => String(value).padStart(2, '0');

type Field = 'FullYear' | 'Month' | 'Date' | 'Hours' | 'Minutes';

/**
 * Formats a time as "M/D H:mm", with the year before it unless that is the current one. Empty when the time can't be
 * read.
 */
export function formatDateTime(time: number | string, useUtc = false): string {
  const moment = new Date(time);
  if (Number.isNaN(moment.getTime())) return '';
  const read = (field: Field, date = moment) => date[`get${useUtc ? 'UTC' : ''}${field}` as const]();
  const year = read('FullYear');
  const text = `${read('Month') + 1}/${read('Date')} ${read('Hours')}:${twoDigits(read('Minutes'))}`;
  return year === read('FullYear', new Date()) ? text : `${year}/${text}`;
}

interface DateOptions {
  format?: string;
  separator?: string;
  timeSeparator?: string;
  showSeconds?: boolean;
}

/** Formats a time in the phone's time zone. Numbers with 13 digits are milliseconds, others are seconds. */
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

/**
 * A time inside a sentence: in one from right to left, the date still comes before the hour. An isolate does that. After
 * a direction mark at its beginning, the whole sentence would run from left to right.
 */
export function dateInSentence(time?: number | string | null): string {
  const date = getDate(time);
  return date && isRTLLanguage(commonLocalizationStrings) ? `\u2066${date}\u2069` : date;
}

function parsed(time: number | string): Date {
  const digits = String(time);
  if (typeof time === 'string' && !/^\d+$/.test(time)) return new Date(time);
  return new Date(Number(time) * (digits.length === 13 ? 1 : 1000));
}
