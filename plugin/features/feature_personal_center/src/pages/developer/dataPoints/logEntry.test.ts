/*
 * Checks the time and the JSON text of log entries, including values that are hard to serialize.
 */
import { expect, test } from 'vitest';
import { logEntry } from './logEntry';

test('an entry tells its time and data, whatever a device sends', () => {
  // Built from local time, with months counted from 0, so 0 is January.
  const midnight = new Date(2026, 0, 2, 0, 5, 9).getTime();
  expect(logEntry('load', 'none', undefined, midnight)).toMatchObject({
    timestamp: '2026/01/02 00:05:09',
    data: 'null',
  });
  const circular: Record<string, unknown> = {};
  circular.self = circular;
  expect(logEntry('receive', 'circular', circular).data).toBe('');
  expect(logEntry('load', 'failed', new Error('busy')).data).toContain('busy');
});
