import { afterEach, beforeEach, expect, test, vi } from 'vitest';
import { formatDate, parseCustomDate, ScrollPickerTimeMode } from './dateText';

const { Month, Year } = ScrollPickerTimeMode;
const now = new Date(2024, 5, 15, 12, 30);

beforeEach(() => void vi.useFakeTimers({ toFake: ['Date'], now }));
afterEach(() => void vi.useRealTimers());

test.each([
  ['2024-6-9', new Date(2024, 5, 9)],
  ['2023-2-29', new Date(2023, 1, 28)],
  ['2000-02-30', new Date(2000, 1, 29)],
  ['1900-2-29', new Date(1900, 1, 28)],
  ['2023-13-40', new Date(2023, 11, 31)],
  ['2023-0-15', new Date(2023, 0, 15)],
  ['2024-06-15', new Date(2024, 5, 15)],
  ['2024-06-16', now],
  ['24-6-9', now],
  ['2024/06/09', now],
  ['', now],
  ['2024-2', new Date(2024, 1, 1), Month],
  ['2024-02-15', now, Month],
  ['2024', new Date(2024, 0, 1), Year],
])('"%s" is %s', (text, date, mode = ScrollPickerTimeMode.Date) => {
  expect(parseCustomDate(text, mode)).toEqual(date);
});

test('years of the first century are their own', () => {
  expect(formatDate(parseCustomDate('0050-02-30'))).toBe('50-02-28');
});
