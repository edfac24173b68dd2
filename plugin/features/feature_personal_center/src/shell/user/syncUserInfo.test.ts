/*
 * Tests the profile sync against a simulated phone, whose cloud answers and native modules each
 * test sets before it calls `syncUserInfo`. The results are read in two places: what the call
 * resolves with, and what `useInfoStore` holds, which can still change afterwards. That is why
 * some checks poll the store.
 */
import { openPhone, type PhoneOptions } from '@norvane/devhost/testing/phone';
import { expect, test } from 'vitest';

const shell = '/plugin/features/feature_personal_center/src/shell/user';

async function open(options: PhoneOptions = {}) {
  const phone = await openPhone({ signedIn: '1', ...options });
  const { syncUserInfo } = await phone.load<typeof import('./syncUserInfo')>(`${shell}/syncUserInfo.ts`);
  const { useInfoStore } = await phone.load<typeof import('./useInfoStore')>(`${shell}/useInfoStore.ts`);
  // Sets the cloud's next profile. The sync asks the cloud only when it runs, so await this before
  // calling `syncUserInfo`.
  const told = (info: unknown, delay = 0) =>
    phone.cloud.answer({ path: '/api/v1/userInfo', answer: { code: 200, data: info }, delay });
  return { phone, syncUserInfo, told, user: useInfoStore.getState, follow: useInfoStore.subscribe };
}

test('without phone, e-mail, password and country, the user is still known, at home where they last signed in', async () => {
  const { phone, syncUserInfo, told, user, follow } = await open();
  const { getRegionRepository } = await phone.load<
    typeof import('@norvane/sdk/src/composition/getRegionRepository')
  >('/packages/sdk/src/composition/getRegionRepository.ts');
  await getRegionRepository().saveLastLoginRegion('DE');
  const profile = { nickname: 'Robin', mobile: null, email: '', hasPassword: null };
  await told(profile);
  // The null for `hasPassword` becomes false in `userInfoIn`, since only undefined stays undefined
  // there.
  expect(await syncUserInfo()).toMatchObject({ nickname: 'Robin', hasPassword: false });
  // The country is looked up after `syncUserInfo` has resolved, so it has to be polled for.
  await expect.poll(user).toMatchObject({
    qxuid: '1000',
    nickname: 'Robin',
    email: undefined,
    country: 'DE',
    countrycode: '49',
  });

  // What only that country has would go and come again, and close what is open.
  const countries: unknown[] = [];
  // The second answer equals the applied one, so `apply` returns before it writes. Without that
  // check, the profile's undefined country would be pushed here.
  follow(({ country }) => countries.push(country));
  await told(profile);
  await syncUserInfo();
  expect(countries).not.toContain(undefined);
});

test.each([
  ['is refused', { answer: { code: 2010 } }],
  ['has no data', { answer: { code: 200, data: null } }],
])(
  'when the profile %s, what the phone keeps stands in, and nobody learns of a password',
  async (_, reply) => {
    const { phone, syncUserInfo, user } = await open();
    await phone.cloud.answer({ path: '/api/v1/userInfo', ...reply });
    // The copy only fills the store. The caller gets undefined, so it can't mistake a missing
    // `hasPassword` for an answer.
    expect(await syncUserInfo()).toBeUndefined();
    await expect.poll(() => user().qxuid).toBe('1000');
  },
);

test('an answer that a newer question has overtaken is dropped, and so is one about a former user', async () => {
  const { phone, syncUserInfo, told, user } = await open();
  await told({ nickname: 'Old' }, 300);
  const former = syncUserInfo();
  // The first request must have gone out before the answer is replaced, or it could get "New" as
  // well.
  await expect.poll(() => phone.cloud.requests('/api/v1/userInfo')).toHaveLength(1);
  await told({ nickname: 'New' });
  await syncUserInfo();
  await former;
  expect(user().nickname).toBe('New');

  await told({ nickname: 'Former' }, 60_000);
  const late = syncUserInfo();
  // Two requests came from the steps above, so the third is the one held back.
  await expect.poll(() => phone.cloud.requests('/api/v1/userInfo')).toHaveLength(3);
  // From here on the phone names another user and has no profile for them. The old answer is
  // released only after that, and the store has to stay empty.
  phone.host.answer('QXAmbitUserTurboModule', 'getQXUid', '2000');
  phone.host.answer('QXAmbitUserTurboModule', 'getUserInfo', null);
  await syncUserInfo();
  await phone.cloud.release('/api/v1/userInfo');
  await late;
  expect(user()).toMatchObject({ qxuid: '', nickname: undefined });
});

test('the profile comes though the phone app never tells the id', async () => {
  const { phone, syncUserInfo, user } = await open();
  // This promise never settles, so the id expected below comes from the profile itself.
  phone.host.answer('QXAmbitUserTurboModule', 'getQXUid', () => new Promise(() => {}));
  await syncUserInfo();
  expect(user()).toMatchObject({ qxuid: '1000', nickname: 'Robin' });
});
