/*
 * Compares whole `Authorization` headers with known MACs. User, nonce and time are fixed, so a
 * different MAC means that the signed text has changed.
 */
import { expect, test } from 'vitest';
import { type IotRequest, iotAuthorization } from './iotSignature';

const form = 'application/x-www-form-urlencoded';

// In the second row, `params` replaces the address's `b`, and the signed pairs are
// `a%26=1&2=3&b=new`. The form row signs `a=x y&b=2`; with a charset, the same data is signed as
// `{"b":2,"a":"x y"}`.
test.each<[string, Omit<IotRequest, 'url'> & { query?: string }, string]>([
  ['neither query nor body', {}, 'gu18PEmtPu33c1CDOpSHkBABmDhljmfR2mcIqVbqAsE='],
  [
    'query pairs of address and parameters',
    { query: '?b=old&a%26=1%262%3D3', params: { b: 'new' } },
    '1hLLb1iKvok+4ysJeTePPXU6j3pXxHNUOTr+Bwwoi6w=',
  ],
  ['a form', { data: { b: 2, a: 'x y' }, contentType: form }, '6k5O+UxJ+GrC0gYvsivX3EFectn+iI5Vfssr3TNIigs='],
  [
    'a form with a charset, read as JSON',
    { data: { b: 2, a: 'x y' }, contentType: `${form};charset=utf-8` },
    'VrAWuKJ7ZQjlww4r0SG9Cq+ZS0VwQtVXxMpvGPj1bO4=',
  ],
])('signs %s', (_, { query = '', ...request }, mac) => {
  const user = { u: 'user', s: 'second', h: 'key' };
  const moment = { nonce: 'abc123', seconds: 1_700_000_000 };
  expect(iotAuthorization(user, { url: `/user/devices${query}`, ...request }, moment)).toBe(
    `Hawk id="user", s="second", ts="1700000000", nonce="abc123", mac="${mac}"`,
  );
});
