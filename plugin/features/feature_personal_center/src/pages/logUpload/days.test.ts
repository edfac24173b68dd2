import { expect, test } from 'vitest';
import { withEnd, withStart } from './days';

const [first, second, third] = ['2026-03-01', '2026-03-02', '2026-03-03'].map(day => new Date(day)) as [
  Date,
  Date,
  Date,
];

test('the first day never comes after the last', () => {
  const days = { start: second, end: second };
  expect(withStart(days, third)).toEqual({ start: third, end: third });
  expect(withStart(days, first)).toEqual({ start: first, end: second });
  expect(withEnd(days, first)).toEqual({ start: first, end: first });
  expect(withEnd(days, third)).toEqual({ start: second, end: third });
});
