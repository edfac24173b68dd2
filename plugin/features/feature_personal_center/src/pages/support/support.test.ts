/*
 * Walks through the pages for support, warranty and logs as a user would, against a phone and a
 * cloud whose answers the tests set. Answers that a page reads on opening are put in place before
 * it opens, by the callback of openPersonalCenter or through a named world. Later ones are swapped
 * while the page is open, and the text on the screen tells whether the page followed.
 */
import { cloudOf } from '@norvane/devhost/cloudOf';
import { config } from '@norvane/sdk/src/config';
import { expect, test } from 'vitest';
import { openPersonalCenter } from '../../testing/openPersonalCenter';

test('support for lawn mowers offers their warranty, a chat where there is one, and the logs', async () => {
  const user = await openPersonalCenter({ name: 'QXProductsContactUs' });
  await user.tap('Robotic Lawn Mower');
  await user.sees('Online Support');
  await user.sees('mower.us@norvane.example');
  // Each call replaces the answer before it, so one page meets both shapes of error in turn.
  const chatFails = (reason: object) =>
    user.host.answer('QXAmbitAppSysTurboModule', 'gotoLiveChat', () => {
      throw reason;
    });
  // Here the code is a plain property. Further down it sits in JSON inside the message of an
  // Error, and both must end up in the brackets of the text.
  chatFails({ code: 'BUSY', message: 'Nobody is there' });
  await user.tap('Online Support');
  await user.sees('Network error. Please try again.(BUSY)');
  // As HarmonyOS hands it over.
  chatFails(new Error('{"code":"CLOSED","message":"Nobody is there"}'));
  await user.tap('Online Support');
  await user.sees('Network error. Please try again.(CLOSED)');
  await user.tap('Warranty Info');
  await user.tap('Garden');
  await user.sees('Under Warranty');
  await user.sees('NVMOW1000');
});

test('support is that of the country to which a user has moved', async () => {
  // The name of the world is made up first, because the cloud must know the new country before the
  // page opens. The same name then leads the page to that cloud.
  const world = crypto.randomUUID();
  const data = { nickname: 'Robin', mobile: '15112345678', country: 'DE', countrycode: '49' };
  await cloudOf(world).answer({ path: '/api/v1/userInfo', times: 99, answer: { code: 200, data } });
  const user = await openPersonalCenter({ name: 'QXConnectUs', world });
  await user.sees(config.support.byRegion.de?.email ?? '');
});

test('support is that of the profile, even if the phone app is slow to tell it', async () => {
  // Kept open by hand, so the page has to show the US address while the profile is still missing,
  // and must replace it once `resolve` delivers Germany.
  const { promise, resolve } = Promise.withResolvers();
  const user = await openPersonalCenter({ name: 'QXConnectUs' }, host => {
    host.answer('QXAmbitUserTurboModule', 'getUserInfo', () => promise);
    host.answer('QXPluginStateSyncTurboModule', 'loadFeatureCache', null);
  });
  await user.sees(config.support.byRegion.us?.email ?? '');
  resolve({ nickname: 'Robin', country: 'DE', countrycode: '49' });
  await user.sees(config.support.byRegion.de?.email ?? '');
});

// The same number is dialled in two spellings: HarmonyOS gets `tel:` without the slashes.
test.each([
  ['android', 'tel://+1-800-555-0101'],
  ['harmony', 'tel:+1-800-555-0101'],
] as const)('the hotline is called as %s dials it', async (system, address) => {
  const user = await openPersonalCenter({ name: 'QXConnectUs', system });
  await user.tap(/800-555/);
  // The call follows the tap with some delay, hence the poll. Comparing the whole list also proves
  // that the number is dialled just once.
  await expect.poll(() => user.calls(/^openURL$/)).toEqual([['openURL', address]]);
});

test('a warranty is not judged before its card is there', async () => {
  const user = await openPersonalCenter({ name: 'QXWarrantyList' });
  const path = '/api/v1/user/warranty/NVMOW1000/info';
  // The delay outlasts the test, so the card stays on its way until `release`. Until then a
  // progress bar must stand there, and no verdict on the serial number.
  await user.cloud.answer({ path, status: 0, delay: 60_000 });
  await user.tap('Garden');
  await expect.element(user.screen.getByRole('progressbar')).toBeVisible();
  await user.misses('SN error');
  await user.cloud.release(path);
  await user.sees('Network unavailable');
  // Losing and regaining the network makes the page ask again, and this time the card arrives.
  user.host.setOnline(false);
  user.host.setOnline(true);
  await user.sees('Under Warranty');
});

test('appliances that can not be had come with the network', async () => {
  // Read through a function at each call, so the value set further down counts from then on.
  let kept: unknown = null;
  const user = await openPersonalCenter({ name: 'QXProductsContactUs' }, host => {
    host.setOnline(false);
    host.answer('QXPluginStateSyncTurboModule', 'loadFeatureCache', () => kept);
  });
  await user.sees('Network unavailable');
  // Must be set before the network returns, since that is what makes the page read again.
  kept = { categoryDetailList: [{ category: { code: 'norvane.mower' }, productList: [{ id: 1 }] }] };
  user.host.setOnline(true);
  await user.tap('Robotic Lawn Mower');
});

// The answer null counts as success just like true. A thrown code gets a text of its own instead
// of the one about the network.
test.each([
  ['arrive', true, 'Upload successful'],
  ['arrive without a word', null, 'Upload successful'],
  ['do not arrive', false, 'Network unavailable'],
  [
    'are refused',
    () => {
      throw { code: 9002, message: 'busy' };
    },
    'Too many request; please try again later',
  ],
])('logs that %s are said to', async (_, answer, message) => {
  const user = await openPersonalCenter({ name: 'QXIssueLogReport' });
  user.host.answer('QXAmbitAppSysTurboModule', 'uploadAppLog', answer);
  await user.sees('Kitchen');
  await user.tap('Kitchen');
  await user.tap('Report Logs');
  await user.sees(message);
  // Without any call the default `[]` keeps the destructuring from throwing. Both times are then
  // NaN, and the next check fails with a readable message.
  const [[, start, end, duids] = []] = user.calls(/^uploadAppLog$/);
  // Times are in seconds, and a day runs to its last millisecond: 86400 - 0.001 = 86399.999.
  expect(Number(end) - Number(start)).toBeCloseTo(24 * 60 * 60 - 0.001, 3);
  // No comma and not empty means that exactly one device is reported, the one that was tapped.
  expect(duids).toMatch(/^[^,]+$/);
});

test('the choice of a day stays open when the phone is turned', async () => {
  const user = await openPersonalCenter({ name: 'QXIssueLogReport' });
  const turn = (width: number, height: number) =>
    user.window.frameElement?.setAttribute('style', `border: 0; width: ${width}px; height: ${height}px`);
  turn(360, 740);
  await user.sees('Kitchen');
  await user.tap('Start');
  // iPhones show no window that takes the place of an open one.
  const choice = user.screen.getByRole('dialog').element();
  // The element itself was kept above, not a way to find it. A dialog that closed and opened again
  // would be another element, and `isConnected` of this one would turn false.
  turn(740, 360);
  await expect.poll(() => choice.getBoundingClientRect().width).toBe(740);
  expect(choice.isConnected).toBe(true);
  await user.tap('OK');
  await expect.poll(() => choice.isConnected).toBe(false);
});

test.each([
  ['QXIssueLogReport', 'Report Logs'],
  ['QXWarrantyList', 'My Device'],
])('the devices of %s come with the network', async (name, title) => {
  // The title has to be there without a network. The devices are missing at first and must come
  // without a tap once it is back.
  const user = await openPersonalCenter({ name }, host => host.setOnline(false));
  await user.sees(title);
  await user.misses('Garden');
  user.host.setOnline(true);
  await user.sees('Garden');
});
