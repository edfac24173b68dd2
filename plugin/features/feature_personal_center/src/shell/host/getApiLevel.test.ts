/*
 * Checks that a failed question for the API level gives 0 without being remembered, while a level
 * once told is kept.
 */
import { openPhone } from '@norvane/devhost/testing/phone';
import { expect, test } from 'vitest';

const path = '/plugin/features/feature_personal_center/src/shell/host/getApiLevel.ts';

test('HarmonyOS is asked for its level until it tells it', async () => {
  const phone = await openPhone({ system: 'harmony', apiLevel: '10044' });
  const { getApiLevel } = await phone.load<typeof import('./getApiLevel')>(path);
  phone.host.answer('QXAppSysTurboModule', 'getNativeConstants', () => {
    throw new Error('busy');
  });
  expect(await getApiLevel()).toBe(0);
  phone.host.answer('QXAppSysTurboModule', 'getNativeConstants', { apiLevel: 10044 });
  expect([await getApiLevel(), await getApiLevel()]).toEqual([10044, 10044]);
  // Three readings make two calls: the one that failed and the first that succeeded. The third is
  // answered from memory.
  expect(phone.host.calls.filter(({ method }) => method === 'getNativeConstants')).toHaveLength(2);
});
