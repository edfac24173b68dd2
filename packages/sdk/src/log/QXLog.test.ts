/*
 * Checks what a log line looks like at the host and on the console, that request data stays out of
 * it, and that a missing or failing host doesn't disturb the caller. The tests read the calls
 * recorded in `window.host.calls`, which are emptied before each test.
 */
import { openPhone } from '@norvane/devhost/testing/phone';
import { beforeEach, expect, test, vi } from 'vitest';
import { QXLog } from './QXLog';

/**
 * Refers to itself, so `JSON.stringify` throws and the log falls back to the class name.
 */
class Loop {
  self = this;
}

/**
 * Even reading `constructor` fails here, which leaves `[Object Object]` as the text.
 */
const closedObject = new Proxy(
  {},
  {
    get() {
      throw new Error('closed');
    },
  },
);

const refusedRequest = Object.assign(new Error('Request failed'), {
  code: 'ERR_BAD_REQUEST',
  config: { headers: { token: 'secret' } },
  // `JSON.stringify` calls `toJSON` before its replacer. The token stays out only if the formatter
  // goes back to the original error.
  toJSON: () => ({ token: 'secret' }),
});

const levels = ['debug', 'log', 'info', 'warn', 'error'] as const;
const sentToHost = () => window.host.calls.map(({ method, args }) => [method, ...args]);

beforeEach(() => {
  for (const level of levels) window.host.answer('QXAppSysTurboModule', level, undefined);
  window.host.calls.length = 0;
});

test('values reach host and console as one text', () => {
  const written = vi.spyOn(console, 'warn').mockImplementation(() => {});
  QXLog.warn('网络异常', 'lost', 1, null);
  QXLog.warn('page');
  QXLog.warn('page', 'list', [{ a: 1 }], new Loop());
  QXLog.warn('page', refusedRequest, { error: refusedRequest });
  const refusal = { code: 'ota.err', msg: 'refused', config: { headers: { token: 'secret' } } };
  QXLog.warn('page', refusal);
  QXLog.warn('page', closedObject);
  const lines = [
    ['网络异常', 'lost 1 null'],
    ['page', ''],
    ['page', 'list [{"a":1}] [Object Loop]'],
    [
      'page',
      '{"code":"ERR_BAD_REQUEST","message":"Request failed"} {"error":{"code":"ERR_BAD_REQUEST","message":"Request failed"}}',
    ],
    ['page', '{"code":"ota.err","msg":"refused"}'],
    ['page', '[Object Object]'],
  ];
  // No wait is needed, since `logToHost` calls the host before it first yields.
  expect(sentToHost()).toEqual(lines.map(line => ['warn', ...line]));
  expect(written.mock.calls).toEqual(lines);

  QXLog.info('page', refusal);
  expect(sentToHost().at(-1)).toEqual(['info', 'page', '{"code":"ota.err","msg":"refused"}']);
});

test('a host that lacks the log or refuses a line stops nobody', async () => {
  const phone = await openPhone({ without: 'QXAppSysTurboModule' });
  const { QXLog: lone } = await phone.load<typeof import('./QXLog')>('/packages/sdk/src/log/QXLog.ts');
  expect(() => lone.info('page', 'text')).not.toThrow();

  window.host.answer('QXAppSysTurboModule', 'info', () => {
    throw new Error('full');
  });
  QXLog.info('page', 'text');
  // Gives a rejection that nobody handled time to surface while this test still runs.
  await new Promise(resolve => setTimeout(resolve));
});
