import { expect, test } from 'vitest';
import { getErrorMessage } from './getErrorMessage';

test.each([
  [{ code: 2033 }, 'Wrong password. Please try again.'],
  [{ code: '3014' }, 'Cannot share to yourself'],
  [{ code: 'userinfo.err.device.share.exceed.limit' }, 'Sharing quota limit has been reached.'],
  [{ code: 'device.offline' }, 'Network unavailable'],
  [{ code: 2031 }, 'Network unavailable'],
  [new Error('lost'), 'Network unavailable'],
  [undefined, ''],
])('%o reads "%s"', (error, message) => {
  expect(getErrorMessage(error).read()).toBe(message);
});
