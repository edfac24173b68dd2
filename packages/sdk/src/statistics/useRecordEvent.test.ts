import { openPhone } from '@norvane/devhost/testing/phone';
import { expect, test } from 'vitest';

test.each([
  ['android', 'QXAppSysModule'],
  ['harmony', 'QXAppSysTurboModule'],
] as const)('views are timed from one to the next, and anew after a close, on %s', async (system, module) => {
  const phone = await openPhone({ system }, host => {
    host.answer(module, 'eventRecordView', undefined);
    host.answer(module, 'eventCommonV2WithEventIDDict', undefined);
  });
  const { pageRecorder: recorder } = await phone.load<typeof import('./useRecordEvent')>(
    '/packages/sdk/src/statistics/useRecordEvent.ts',
  );
  recorder.onRecordView('Login');
  await new Promise(resolve => setTimeout(resolve, 30));
  recorder.onRecordView('CountryList');
  recorder.onRecordClick({ key: 'search' });
  recorder.onRecordClick({ key: 'search', page: 'Other', params: { a: 1 } });
  recorder.onClosePlugin();
  recorder.onRecordView('Login');

  const told = phone.host.calls.filter(call => call.module === module).map(({ args }) => args);
  expect(told).toEqual([
    ['', 'Login', 0, {}],
    ['Login', 'CountryList', expect.toSatisfy((ms: number) => ms >= 29 && ms < 60_000), {}],
    ['CountryList', 'search', {}],
    ['Other', 'search', { a: 1 }],
    ['CountryList', '', expect.any(Number), {}],
    ['', 'Login', 0, {}],
  ]);
});

test('a plug-in that closes before its first view was seen for no time', async () => {
  const phone = await openPhone({}, host => host.answer('QXAppSysModule', 'eventRecordView', undefined));
  const { pageRecorder: recorder } = await phone.load<typeof import('./useRecordEvent')>(
    '/packages/sdk/src/statistics/useRecordEvent.ts',
  );
  recorder.onClosePlugin();
  expect(phone.host.calls.map(({ args }) => args)).toEqual([['', '', 0, {}]]);
});
