/*
 * Sets the host's reply to `loadFeatureCache` for each case and checks which loaders turn a
 * failure into a fallback value and which pass it on.
 */
import { expect, test } from 'vitest';
import { FeatureCacheService } from './FeatureCacheService';

const cache = new FeatureCacheService();
const home = { homeId: 1, qxHomeId: 2 };
const refuse = () => {
  throw new Error('nothing kept');
};

// Text that isn't JSON ends like a refusal, with ids of 0 and devices of null, while a null reply
// comes through both loaders as null.
test.each([
  ['a record', home, home, home],
  ['its JSON text', JSON.stringify(home), home, home],
  ['null', null, null, null],
  ['other text', 'home', { homeId: 0, qxHomeId: 0 }, null],
  ['a refusal', refuse, { homeId: 0, qxHomeId: 0 }, null],
])('the host answers %s', async (_, reply, homeId, devices) => {
  window.host.answer('QXPluginStateSyncTurboModule', 'loadFeatureCache', reply);
  expect([await cache.loadHomeID(), await cache.loadHomeDevices()]).toEqual([homeId, devices]);
});

test('only the sign-in response can fail to load', async () => {
  window.host.answer('QXPluginStateSyncTurboModule', 'loadFeatureCache', refuse);
  await expect(cache.loadLoginResponse()).rejects.toThrow('nothing kept');
});
