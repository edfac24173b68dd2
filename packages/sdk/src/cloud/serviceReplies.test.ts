import { expect, test } from 'vitest';
import { transformIotResponsePromise, transformResponsePromise } from './serviceReplies';

const hostRecord = { code: 'ota.err', msg: 'busy' };
const failed = (message: string) => Promise.reject(new Error(message));
const resolved = (reply: unknown) => Promise.resolve(reply);

test.each<[string, () => Promise<unknown>, user: unknown, iot: unknown]>([
  [
    'success',
    () => resolved({ code: 200, data: 1, success: true, result: 2 }),
    { payload: 1 },
    { payload: 2 },
  ],
  [
    'success as texts',
    () => resolved('{"code":"200","data":1,"success":true,"result":2}'),
    { payload: 1 },
    { payload: 2 },
  ],
  [
    'refusal',
    () => resolved({ code: 2010, msg: 'expired' }),
    { type: 2, code: 2010, msg: 'expired' },
    { type: 1, code: 2010, msg: 'expired' },
  ],
  ['no JSON', () => resolved('<html>'), { type: 2, code: 1 }, { type: 1, code: 1 }],
  [
    'nothing at all',
    () => resolved(null),
    { type: 3, code: 1, msg: '自定义错误' },
    { type: 2, code: 1, msg: '自定义错误' },
  ],
  [
    'failure with a code',
    () => failed('{"code":7}'),
    { type: 3, code: 1, msg: '自定义错误[7]' },
    { type: 2, code: 1, msg: '自定义错误[7]' },
  ],
  [
    'failure told as a record',
    () => failed(JSON.stringify(hostRecord)),
    { type: 3, code: 1, msg: '自定义错误[ota.err]' },
    hostRecord,
  ],
])('services read %s', async (_, reply, user, iot) => {
  const outcomes = [transformResponsePromise(reply()), transformIotResponsePromise(reply())].map(outcome =>
    outcome.then(
      payload => ({ payload }),
      error => error,
    ),
  );
  expect(await Promise.all(outcomes)).toEqual([user, iot]);
});

test.each<[string, () => Promise<unknown>, string[][]]>([
  [
    'a refusal',
    () =>
      transformIotResponsePromise(resolved({ success: false, message: { code: 'ota.err', msg: 'busy' } })),
    [['error', 'IotApiResponseWrapper error:', '{"code":"ota.err","msg":"busy"}']],
  ],
  [
    'an answer that is no JSON',
    () => transformResponsePromise(resolved('<html>')),
    [
      ['warn', 'transformResponsePromise方法 解析返回数据出错:', ''],
      ['error', 'UserApiResponseWrapper error:', '{}'],
    ],
  ],
  [
    'a lost request',
    () => transformResponsePromise(failed('gone')),
    [
      ['error', 'wrapperCustomError ApiResponse', '{"message":"gone"}'],
      ['warn', '自定义错误', '{"message":"gone"}'],
      ['warn', 'wrapperCustomError 方法中json解析错误', ''],
    ],
  ],
])('the log tells why %s was a failure', async (_, ask, lines) => {
  window.host.calls.length = 0;
  await ask().catch(() => {});
  expect(window.host.calls.map(({ method, args }) => [method, ...args])).toEqual(lines);
});
