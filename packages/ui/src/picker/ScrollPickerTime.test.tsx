import { afterEach, beforeEach, expect, test, vi } from 'vitest';
import { page, userEvent } from 'vitest/browser';
import { drawKit } from '../testing/drawKit';
import { formatDate } from './dateText';
import { ScrollPickerLatestWeek } from './ScrollPickerLatestWeek';
import { ScrollPickerTime } from './ScrollPickerTime';

const now = new Date(2024, 2, 1, 12, 30);
beforeEach(() => void vi.useFakeTimers({ toFake: ['Date'], now }));
afterEach(() => void vi.useRealTimers());

const says = () =>
  page
    .getByRole('slider')
    .elements()
    .map(wheel => wheel.getAttribute('aria-valuetext'))
    .join('-');

const [year, month, day] = ['Year', 'Month', 'Day'];

test.each([
  ['a shorter month', new Date(2023, 2, 31), month, '{ArrowDown}', '2023-02-28'],
  ['another year', new Date(2020, 1, 29), year, '{ArrowUp}', '2021-02-28'],
  ['this year, with days to come', new Date(2023, 11, 31), year, '{ArrowUp}', '2024-03-01'],
  ['the first year, which begins in February', new Date(1901, 0, 10), year, '{ArrowDown}', '1900-02-10'],
  ['the day before the first', new Date(1900, 1, 1), day, '{ArrowDown}', '1900-02-01'],
])('turning to %s says a date that there is', async (_, date, name, key, expected) => {
  const onDateChange = vi.fn<(date: Date) => void>();
  drawKit(<ScrollPickerTime date={date} onDateChange={onDateChange} />);
  expect(onDateChange.mock.lastCall).toEqual([date]);
  (page.getByRole('slider', { name }).element() as HTMLElement).focus();
  await userEvent.keyboard(key);
  const picked = onDateChange.mock.lastCall?.[0] ?? now;
  expect(formatDate(picked)).toBe(expected);
  await expect.poll(says).toBe(expected.replace(/-0/g, '-'));
});

test.each([
  [
    'years',
    ScrollPickerTime,
    { minDate: new Date(2020, 2, 10), maxDate: new Date(2022, 5, 15) },
    new Date(2019, 0, 5),
    '2020-03-10',
  ],
  ['recent days', ScrollPickerLatestWeek, { latestDays: 3 }, new Date(2024, 0, 29), '2024-02-28'],
  ['recent days', ScrollPickerLatestWeek, { latestDays: 3 }, new Date(2024, 1, 29, 9), '2024-02-29'],
])('among %s a date that is not offered gives way to the first', (_, Picker, limits, date, expected) => {
  const onDateChange = vi.fn<(date: Date) => void>();
  drawKit(<Picker {...limits} date={date} onDateChange={onDateChange} />);
  expect(formatDate(onDateChange.mock.lastCall?.[0] ?? now)).toBe(expected);
});
