import { signInElsewhere } from '@norvane/devhost/testing/signInElsewhere';
import { expect, test } from 'vitest';
import { openPersonalCenter } from '../testing/openPersonalCenter';

const tabs = /^(show|hide)Tabbar$/;

test.each([
  ['QXMessageSet', ['QXMessageSet'], [['hideTabbar']]],
  ['QXProfile', ['QXProfile'], []],
  ['Nowhere', ['QXProfile'], []],
])('asked for %s, the stack holds %o alone', async (name, views, calls) => {
  const user = await openPersonalCenter({ name });
  await expect.poll(user.views).toEqual(views);
  await expect.poll(() => user.calls(tabs)).toEqual(calls);
  expect(user.host.back()).toBe(true);
});

test('the tabs of the phone app make room for any other page', async () => {
  const user = await openPersonalCenter();
  await user.tap('Settings');
  await expect.poll(() => user.calls(tabs)).toEqual([['hideTabbar']]);
  user.host.back();
  await expect.poll(() => user.calls(tabs)).toEqual([['hideTabbar'], ['showTabbar']]);
});

test.each([
  ['QXProfileDetail', 'Robin', 'Charlie'],
  ['QXFeedbackHistory', 'I would like a larger map.', 'No history'],
])('%s that appears again shows the user who has signed in meanwhile', async (name, former, next) => {
  const world = crypto.randomUUID();
  const user = await openPersonalCenter({ name, world });
  await user.sees(former);
  await signInElsewhere(world, 'charlie@example.com');
  user.host.emit('QXProfilePluginViewWillAppearEvent');
  await user.sees(next);
  await user.misses(former);
});

test('the appliance that the phone app opened for a former user is not looked up for the next one', async () => {
  const data = '{"sn":"NVMOW1000","createTime":"1700000000"}';
  const user = await openPersonalCenter({ name: 'QXWarranty', data });
  await user.sees('NVMOW1000');
  user.host.answer('QXPluginStateSyncTurboModule', 'loadFeatureCache', null);
  for (const signedIn of ['', '1002']) {
    user.host.answer('QXAmbitUserTurboModule', 'getQXUid', signedIn);
    user.host.emit('QXProfilePluginViewWillAppearEvent');
    await user.misses('NVMOW1000');
    await user.rests();
  }
  expect(await user.cloud.requests('/api/v1/user/warranty/NVMOW1000/info')).toHaveLength(1);
});

test('the appliance that the phone app opens for the next user shows, though its program was kept', async () => {
  const data = '{"sn":"NVMOW1000","createTime":"1700000000"}';
  const user = await openPersonalCenter({ name: 'QXWarranty', data });
  await user.sees('NVMOW1000');
  user.host.answer('QXAmbitUserTurboModule', 'getQXUid', '1002');
  user.window.reopen?.();
  await user.rests();
  await user.sees('NVMOW1000');
});

test('the log of the phone tells of its network and of new colours, in words that support knows', async () => {
  const user = await openPersonalCenter({ name: 'QXMoreSet' });
  await user.sees('More Settings');
  const lines = () => user.calls(/^log$/).map(([, ...line]) => line);
  user.host.emit('themeDidChange', { colorScheme: 'dark' });
  await expect.poll(lines).toContainEqual(['handleColorThemeChange', 'dark']);
  user.host.setOnline(false);
  await expect
    .poll(lines)
    .toContainEqual(['QXNetworkUtil->state', expect.stringContaining('"isConnected":false')]);
});
