import { openPhone, type PhoneOptions } from '@norvane/devhost/testing/phone';
import { expect, test } from 'vitest';

const sdk = '/packages/sdk/src/session';
const user = { uid: 7, token: 'secret', qxiot: { u: 'u', s: 's', h: 'h' }, other: 1 };

async function serviceOn(options: PhoneOptions, kept?: unknown) {
  const phone = await openPhone(options, host => {
    if (kept !== undefined) host.answer('QXPluginStateSyncTurboModule', 'loadFeatureCache', kept);
  });
  const { UserService } = await phone.load<typeof import('./UserService')>(`${sdk}/UserService.ts`);
  const { FeatureCacheService } = await phone.load<typeof import('./FeatureCacheService')>(
    `${sdk}/FeatureCacheService.ts`,
  );
  const told = (method: string) =>
    phone.host.calls
      .filter(call => call.method === method)
      .map(({ args }) => (args[0] as { data: string }).data);
  const cache = new FeatureCacheService();
  return { service: new UserService(cache), cache, told };
}

test.each([
  ['a user', user, 1, true],
  ['nobody', null, 1, false],
  ['an account without id', { uid: 0 }, 1, false],
  ['nothing', undefined, 0, false],
])('a host that keeps %s', async (_, kept, outcome, isLogin) => {
  const { service, told } = await serviceOn({}, kept);
  expect(await service.checkAndInit()).toBe(outcome);
  expect(service.isLogin()).toBe(isLogin);
  expect(told('afterLogin')).toEqual(isLogin ? [JSON.stringify(user)] : []);
  expect(service.getToken()).toBe(isLogin ? 'secret' : '');
});

test('a session of which the host can not be told counts as a failed start, and is kept', async () => {
  const { service } = await serviceOn({ without: 'QXPluginStateSyncTurboModule.afterLogin' }, user);
  expect(await service.checkAndInit()).toBe(0);
  expect(service.isLogin()).toBe(true);
});

test('a user who signs out while the session is read stays signed out', async () => {
  const { service, told } = await serviceOn({}, user);
  const reading = service.checkAndInit();
  expect(await service.logout()).toBe(true);
  await reading;
  expect(service.isLogin()).toBe(false);
  expect(told('doLogout')).toEqual(['{"uid":0}']);
});

test('without the host, the state changes here all the same', async () => {
  const { service, cache } = await serviceOn({ without: 'QXPluginStateSyncTurboModule' });
  const seen: unknown[] = [];
  service.afterLogin(user);
  service.loginObservable.subscribe(state => seen.push(state?.uid));
  await service.logout();
  expect(seen).toEqual([7, undefined]);
  expect([await cache.loadHomeID(), await cache.loadProducts()]).toEqual([{ homeId: 0, qxHomeId: 0 }, null]);
});
