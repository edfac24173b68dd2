import { cloudOf } from '@norvane/devhost/cloudOf';
import { holdTimers } from '@norvane/devhost/testing/holdTimers';
import { signInElsewhere } from '@norvane/devhost/testing/signInElsewhere';
import { quick } from '@norvane/sdk/src/limits/limits';
import { expect, test } from 'vitest';
import { openMessageCenter } from '../../testing/openMessageCenter';

test('a badge appears with a message and goes when that was read', async () => {
  const user = await openMessageCenter();
  await user.hear('message');
  await user.badges().toEqual(['System Message']);
  await user.hear('warning');
  await user.badges().toEqual(['System Message', 'Living room']);
  await user.tap('System Message');
  await user.sees('New version');
  await user.tap('Back');
  await user.badges().toEqual(['Living room']);
});

test('news that came while the phone was locked gets its badge at the return', async () => {
  const user = await openMessageCenter();
  await user.hear('message');
  await user.badges().toEqual(['System Message']);
  await user.cloud.tell(1000, 'warning');
  user.window.document.dispatchEvent(new Event('visibilitychange'));
  await user.badges().toEqual(['System Message', 'Living room']);
});

test('badges stay while the phone app is at a loss who is signed in', async () => {
  const user = await openMessageCenter();
  await user.hear('message');
  await user.badges().toEqual(['System Message']);
  user.host.answer('QXAmbitUserTurboModule', 'getQXUid', '');
  await user.hear('warning');
  await user.badges().toEqual(['System Message', 'Living room']);
});

test('with a slow cloud the devices stand at once, those without a picture too', async () => {
  const world = crypto.randomUUID();
  const { cloud } = await openMessageCenter({ world, signedIn: undefined });
  for (const path of ['/user/inbox/latest/detail', '/api/v1/activity/latest']) {
    await cloud.answer({ path, delay: 60_000 });
  }
  const user = await openMessageCenter({ world }, host =>
    host.answer('QXAmbitDeviceTurboModule', 'getDevicePictures', { picurl: '', cardpicurl: '' }),
  );
  await user.sees('Living room');
});

test('a new user, who has no home yet, reads that there is no device', async () => {
  const world = crypto.randomUUID();
  await cloudOf(world).answer({
    path: '/api/v1/getHomeDetail',
    answer: { code: 200, data: null },
    times: 99,
  });
  const user = await openMessageCenter({ world });
  await user.sees('No device');
});

test.each([
  ['the catalogue', '/api/v5/product', 'Living room'],
  ['the home', '/v3/user/homes/21000', 'Network unavailable'],
])('a phone app that keeps nothing of %s is not taken for one without devices', async (_, path, shown) => {
  const world = crypto.randomUUID();
  await cloudOf(world).answer({ path, status: 0, times: 99 });
  const user = await openMessageCenter({ world });
  await user.sees(shown);
});

test('the page shows that the phone app is still loading the home', async () => {
  const user = await openMessageCenter({}, host =>
    host.answer('QXPluginStateSyncTurboModule', 'loadFeatureCache', (type: unknown) =>
      type === 'HomeID' ? { homeId: 1, qxHomeId: 2 } : null,
    ),
  );
  await user.rests();
  await expect.element(user.screen.getByRole('progressbar')).toBeVisible();
});

test('without network badges stay, and devices come back with it', async () => {
  const user = await openMessageCenter({ testBuild: '1' });
  await user.hear('message');
  await user.badges().toEqual(['System Message']);
  await user.sees('version:84');
  const title = user.screen.getByRole('heading').first().element();

  user.host.setOnline(false);
  await user.sees('Network unavailable');
  await user.misses('Living room');
  await user.misses('version:84');
  await user.badges().toEqual(['System Message']);
  user.host.setOnline(true);
  await user.sees('Living room');
  expect(title.isConnected).toBe(true);
});

test('the settings, and each device, lead on', async () => {
  const user = await openMessageCenter();
  await user.tap('Settings');
  await user.tap('Living room');
  await user.tap('Cleaning is finished.');
  await expect
    .poll(() => user.calls(/^jump/))
    .toMatchObject([
      ['jumpToNativePage', { type: 'APP', param: { model: '', duid: '', extra: '{"name":"QXMessageSet"}' } }],
      ['jumpToNativePage', { type: 'PLUGIN', param: { model: '', duid: 'vacuum-1000', extra: '' } }],
    ]);
});

test('of several rows that are tapped while the phone app is slow, one opens', async () => {
  const user = await openMessageCenter();
  await user.sees('Kitchen');
  await user.rests();
  const { promise, resolve } = Promise.withResolvers();
  user.host.answer('QXAmbitUserTurboModule', 'getQXUid', () => promise);
  // Else the first row would open without the answer while a busy machine still taps the others.
  for (const wait of [500, quick.within]) holdTimers(user.window, wait);
  for (const row of ['Living room', 'Kitchen', 'Sharing Message']) await user.tap(row);
  resolve('1000');
  await user.sees('Cleaning is finished.');
  await user.rests();
  expect(user.views()).toEqual(['MessageCenterMain', 'DeviceMessage']);
});

test('whoever signs in without the phone app telling of it opens their own messages at the first tap', async () => {
  const world = crypto.randomUUID();
  const user = await openMessageCenter({ world });
  await user.sees('Living room');
  // Its next question would tell the page who is signed in.
  await user.rests();
  await signInElsewhere(world, 'ada@example.com');
  await user.tap('Sharing Message');
  await user.sees('Charlie shares “Studio”');
  await user.title().toBe('Sharing Message');
  await user.tap('Back');
  await user.sees('Studio');

  await user.rests();
  await signInElsewhere(world, 'user@example.com');
  await user.tap('Studio');
  await user.sees('Living room');
  expect(user.views()).not.toContain('DeviceMessage');
});
