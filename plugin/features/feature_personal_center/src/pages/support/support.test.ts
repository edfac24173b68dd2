import { expect, test } from 'vitest';
import { openPersonalCenter } from '../../testing/openPersonalCenter';

test('support for lawn mowers offers their warranty, a chat where there is one, and the logs', async () => {
  const user = await openPersonalCenter({ name: 'QXProductsContactUs' });
  await user.tap('Robotic Lawn Mower');
  await user.sees('Online Support');
  await user.sees('mower.us@norvane.example');
  user.host.answer('QXAmbitAppSysTurboModule', 'gotoLiveChat', () => {
    throw { code: 'BUSY', message: 'Nobody is there' };
  });
  await user.tap('Online Support');
  await user.sees('Network error. Please try again.(BUSY)');
  await user.tap('Warranty Info');
  await user.tap('Garden');
  await user.sees('Under Warranty');
  await user.sees('NVMOW1000');
});

test('appliances that can not be had come with the network', async () => {
  let kept: unknown = null;
  const user = await openPersonalCenter({ name: 'QXProductsContactUs' }, host => {
    host.setOnline(false);
    host.answer('QXPluginStateSyncTurboModule', 'loadFeatureCache', () => kept);
  });
  await user.sees('Network unavailable');
  kept = { categoryDetailList: [{ category: { code: 'norvane.mower' }, productList: [{ id: 1 }] }] };
  user.host.setOnline(true);
  await user.tap('Robotic Lawn Mower');
});

test.each([
  ['arrive', true, 'Upload successful'],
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
  const [[, start, end, duids] = []] = user.calls(/^uploadAppLog$/);
  expect(Number(end) - Number(start)).toBeCloseTo(24 * 60 * 60 - 0.001, 3);
  expect(duids).toMatch(/^[^,]+$/);
});
