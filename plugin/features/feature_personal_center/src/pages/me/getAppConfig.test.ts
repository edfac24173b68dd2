import { openPhone } from '@norvane/devhost/testing/phone';
import { expect, test } from 'vitest';

const day = 24 * 60 * 60 * 1000;

test.each([
  ['an empty list of today serves', '[]', day - 60_000, 0],
  ['a list of yesterday does not', '[]', day, 1],
  ['a damaged one does not', '[', 0, 1],
])('%s', async (_, kept, age, requests) => {
  const phone = await openPhone({ signedIn: '1' });
  const { localStorage } = phone.window;
  localStorage.setItem('mallEntryConfigs', kept);
  localStorage.setItem('mallEntryConfigs_timestamp', String(Date.now() - age));
  const { getAppConfig } = await phone.load<typeof import('./getAppConfig')>(
    '/plugin/features/feature_personal_center/src/pages/me/getAppConfig.ts',
  );
  expect(await getAppConfig()).toHaveLength(2 * requests);
  expect(await phone.cloud.requests('/api/v2/appconfig')).toHaveLength(requests);
});

test('an answer without a list fails, and nothing damaged is kept', async () => {
  const phone = await openPhone({ signedIn: '1' });
  const { getAppConfig } = await phone.load<typeof import('./getAppConfig')>(
    '/plugin/features/feature_personal_center/src/pages/me/getAppConfig.ts',
  );
  const path = '/api/v2/appconfig';
  await phone.cloud.answer({ path, answer: { code: 200, data: null } });
  await expect(getAppConfig()).rejects.toThrow();
  await phone.cloud.answer({ path, answer: { code: 200, data: { entryConfigs: [{ name: null }] } } });
  expect(await getAppConfig()).toHaveLength(1);
  expect(await getAppConfig()).toHaveLength(2);
});
