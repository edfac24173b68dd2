/*
 * Feeds `codeOfError` the shapes in which errors arrive and checks the code it reads.
 */
import { expect, test } from 'vitest';
import { codeOfError } from './codeOfError';
import { QXApiExecption } from './QXApiExecption';

// The message '2007' parses to a number, not a record, so the empty `code` counts and stays a
// text.
test.each([
  ['a repository', new QXApiExecption(2, 2007, ''), 2007],
  ['a phone that makes texts of numbers', { code: '2007', message: 'exists' }, 2007],
  ['a phone that tells all in the message', new Error('{"code":"-4","message":"no"}'), -4],
  ['the IoT API', { code: 'ota.err' }, 'ota.err'],
  ['a phone without a code', { code: '', message: '2007' }, ''],
  ['something that is no error', '2007', undefined],
])('the code of %s', (_, error, code) => {
  expect(codeOfError(error)).toBe(code);
});
