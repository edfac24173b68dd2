import { expect, test } from 'vitest';
import { warrantyDay } from './warrantyDay';

test.each([
  ['2026-03-01', '2026/3/1'],
  ['2026-03-01T12:00:00', '2026/3/1'],
  ['soon', 'soon'],
])('%s shows as %s', (text, day) => {
  expect(warrantyDay(text)).toBe(day);
});
