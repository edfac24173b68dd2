import { cloudOf } from '@norvane/devhost/cloudOf';
import type { Phone, PhoneOptions } from '@norvane/devhost/testing/phone';
import { signInElsewhere } from '@norvane/devhost/testing/signInElsewhere';
import { quick } from '@norvane/sdk/src/limits/limits';
import { hurry } from '@norvane/sdk/src/testing/hurry';
import { expect, test } from 'vitest';
import { openPersonalCenter } from '../../testing/openPersonalCenter';

const chinese = '+86 13800138000';
const configPath = '/api/v2/appconfig';
const unreadReplies = '/api/v1/getUnreadRepliedFeedback';

test.each<[string, PhoneOptions, boolean | undefined, string[]]>([
  ['in China', { signedIn: chinese }, false, ['Member Center', 'Service Center']],
  ['in China, on an international Android build', { signedIn: chinese }, true, []],
  ['in China, on iOS', { signedIn: chinese, system: 'ios' }, true, ['Member Center', 'Service Center']],
  ['elsewhere', { signedIn: '1' }, false, []],
  ['elsewhere, on iOS', { signedIn: '1', system: 'ios' }, false, []],
])('the shop shows only where it is: %s', async (_, options, androidIsPlay, cards) => {
  const user = await openPersonalCenter(options, host =>
    host.answer('QXAmbitAppSysTurboModule', 'getAppBuildConfig', { androidIsPlay }),
  );
  await expect.poll(() => user.calls(/^updateRedDotForProfileTabbar$/)).toHaveLength(1);
  await user.rests();
  expect(await user.cloud.requests(configPath)).toHaveLength(cards.length > 0 ? 1 : 0);
  for (const card of cards) await user.sees(card);
  if (cards.length === 0) {
    await user.misses('Member Center');
    return;
  }
  await user.tap('Service Center');
  await expect.poll(() => user.calls(/^gotoMember/)).toEqual([['gotoMemberAndServiceCenter', 'service']]);
});

test.each(['android', 'ios', 'harmony'] as const)('the shop is asked for once a day on %s', async system => {
  const options = { signedIn: chinese, world: crypto.randomUUID(), system, language: 'en' };
  const first = await openPersonalCenter(options);
  await expect.poll(() => first.screen.getByText(/^(Member Center|会员中心)$/).query()).not.toBeNull();
  const second = await openPersonalCenter(options);
  await expect.poll(() => second.screen.getByText(/^(Member Center|会员中心)$/).query()).not.toBeNull();
  expect(await second.cloud.requests(configPath)).toHaveLength(1);
});

const refuse = () => {
  throw new Error('refused');
};

test.each([
  ['there is no device yet, but one is offered', 'QXPluginStateSyncTurboModule', 'loadFeatureCache', true],
  ['nobody can tell', 'QXPluginHttpTurboModule', 'iotGet', false],
])('the tab of the phone app gets its dot once all is known: %s', async (_, module, method, hasDot) => {
  const world = crypto.randomUUID();
  await cloudOf(world).answer({ path: unreadReplies, answer: { code: 500 } });
  const user = await openPersonalCenter({ world }, host => host.answer(module, method, refuse));
  await expect.poll(() => user.calls(/^updateRedDot/)).toEqual([['updateRedDotForProfileTabbar', hasDot]]);
});

test('a tab that began without network finds out the rest once there is one', async () => {
  const user = await openPersonalCenter({ signedIn: chinese }, host => host.setOnline(false));
  await user.sees('小明');
  await expect.poll(() => user.calls(/^getAppBuildConfig$/)).not.toHaveLength(0);
  await user.misses('Member Center');
  user.host.setOnline(true);
  await user.sees('Member Center');
});

test('the tab that appears again reads its user again, once', async () => {
  const user = await openPersonalCenter();
  await user.rests();
  const before = (await user.cloud.requests('/api/v1/userInfo')).length;
  await user.cloud.answer({
    path: '/api/v1/userInfo',
    answer: { code: 200, data: { nickname: 'Robin B.' } },
  });
  user.host.emit('QXProfilePluginViewWillAppearEvent');
  user.host.emit('QXProfilePluginViewWillAppearEvent');
  await user.sees('Robin B.');
  await user.rests();
  expect(await user.cloud.requests('/api/v1/userInfo')).toHaveLength(before + 1);
});

test('the tab that appears again in China also reads what the mall knows', async () => {
  const user = await openPersonalCenter({ signedIn: chinese });
  const questions = () => user.cloud.requests('/api/members/user/profile');
  await expect.poll(questions).toHaveLength(1);
  user.host.emit('QXProfilePluginViewWillAppearEvent');
  await expect.poll(questions).toHaveLength(2);
});

test('the phone app hears of each dot that comes or goes', async () => {
  const user = await openPersonalCenter();
  const dots = () => user.calls(/^updateRedDotForProfileTabbar$/).map(([, hasDot]) => hasDot);
  await expect.poll(dots).toEqual([true]);
  // New firmware, an offered device and a reply.
  await user.redDots().toBe(3);
  await user.tap('Feedback');
  await user.tap('Feedback History');
  await user.tap('The vacuum misses');
  // The reply counts as read once the cloud has heard of it.
  await expect.poll(() => user.cloud.requests('/api/v1/markRepliedFeedbackRead')).toHaveLength(1);
  await user.rests();
  user.host.back();
  await expect.poll(dots).toEqual([true, true]);
});

const comeBack = ({ window }: { window: Window }) =>
  window.document.dispatchEvent(new Event('visibilitychange'));

test.each<[string, (phone: Phone) => void]>([
  ['the user comes back to the phone app', comeBack],
  ['the tab appears', ({ host }) => host.emit('QXProfilePluginViewWillAppearEvent')],
])('when %s, the dots follow what has changed elsewhere', async (_, change) => {
  const user = await openPersonalCenter();
  const hasDot = () => user.calls(/^updateRedDotForProfileTabbar$/).at(-1)?.[1];
  await user.redDots().toBe(3);
  await user.rests();
  const nothing = { success: true, result: [] };
  await user.cloud.answer({ path: '/user/deviceshare/query/receiveddevices', answer: nothing });
  await user.cloud.answer({ path: unreadReplies, answer: { code: 200, data: null } });
  // New firmware is looked for twice.
  await user.cloud.answer({ path: '/ota/firmware/updatev2', answer: nothing, times: 2 });
  change(user);
  await user.redDots().toBe(0);
  await expect.poll(hasDot).toBe(false);
  change(user);
  await user.redDots().toBe(3);
  await expect.poll(hasDot).toBe(true);
});

test('new firmware shows its dot though the first question about it got lost', async () => {
  const world = crypto.randomUUID();
  await cloudOf(world).answer({ path: '/ota/firmware/updatev2', status: 0 });
  const user = await openPersonalCenter({ world });
  await user.redDots().toBe(3);
});

test('of two returns, the later one decides, though the earlier one had its answer meanwhile', async () => {
  const user = await openPersonalCenter();
  await user.redDots().toBe(3);
  await user.rests();
  const replies: ((feedbackIds: number[]) => void)[] = [];
  const lateReply = () =>
    new Promise(resolve => replies.push(feedbackIds => resolve({ code: 200, data: { feedbackIds } })));
  user.host.answer('QXPluginHttpTurboModule', 'userPost', lateReply);
  user.host.answer('QXPluginHttpTurboModule', 'iotGet', () => new Promise(() => {}));
  comeBack(user);
  await expect.poll(() => replies).toHaveLength(1);
  comeBack(user);
  await expect.poll(() => replies).toHaveLength(2);
  replies[0]?.([]);
  await user.redDots().toBe(2);
  replies[1]?.([2]);
  await user.redDots().toBe(3);
});

test('the dots outlast a return to the phone app without connection', async () => {
  const user = await openPersonalCenter();
  await user.redDots().toBe(3);
  await user.rests();
  user.host.setOnline(false);
  comeBack(user);
  await user.rests();
  await user.redDots().toBe(3);
});

test('another user sees nothing of the former one', async () => {
  const user = await openPersonalCenter({ signedIn: chinese });
  await user.sees('小明');
  await user.sees('Member Center');
  user.host.answer('QXAmbitUserTurboModule', 'getQXUid', '');
  user.host.answer('QXPluginStateSyncTurboModule', 'loadFeatureCache', null);
  user.host.emit('QXProfilePluginViewWillAppearEvent');
  await user.misses('小明');
  await user.misses('Member Center');
  await expect.element(user.screen.getByRole('button').first()).toBeDisabled();
});

test('what a former user had opened is closed, be it a question', async () => {
  const user = await openPersonalCenter();
  await user.sees('Robin');
  await user.tap('About Us');
  await user.tap('User Agreement');
  await user.tap('Revoke authorization');
  await user.sees('Notice');
  user.host.answer('QXAmbitUserTurboModule', 'getQXUid', '2000');
  user.host.emit('QXProfilePluginViewWillAppearEvent');
  await user.misses('Notice');
  await user.misses('Revoke authorization');
  await expect.poll(() => user.views().at(-1)).toBe('QXProfile');
});

test('where lawn mowers are sold, support begins with the choice of a product', async () => {
  const user = await openPersonalCenter();
  await user.sees('Robin');
  await user.tap('Customer Support');
  await expect.poll(user.views).toEqual(['QXProfile', 'QXProductsContactUs']);
  user.host.back();
  user.host.answer('QXPluginStateSyncTurboModule', 'loadFeatureCache', () => new Promise(() => {}));
  hurry(user.window, quick);
  await user.tap('Customer Support');
  await expect.poll(() => user.views().at(-1)).toBe('QXConnectUs');
});

test('a phone app that once cannot tell takes nothing from its testers', async () => {
  const user = await openPersonalCenter({ testBuild: '1' });
  await user.sees('version:300');
  await user.sees('Developer Options');
  const questions = () => user.calls(/^(getIsTestPermissions|getShowDeveloperView)$/).length;
  const before = questions();
  user.host.answer('QXPluginStateSyncTurboModule', 'getIsTestPermissions', refuse);
  user.host.answer('RTNProfileTurboModule', 'getShowDeveloperView', refuse);
  user.host.emit('QXProfilePluginViewWillAppearEvent');
  await expect.poll(questions).toBe(before + 2);
  await new Promise(resolve => setTimeout(resolve, 100));
  await user.sees('version:300');
  await user.sees('Developer Options');
});

test('what a tester may see is not shown to whoever signs in next', async () => {
  const world = crypto.randomUUID();
  const told = Promise.withResolvers<boolean>();
  const user = await openPersonalCenter({ world }, host =>
    host.answer('QXPluginStateSyncTurboModule', 'getIsTestPermissions', () => told.promise),
  );
  await user.sees('Robin');
  await expect.poll(() => user.calls(/^getIsTestPermissions$/)).not.toEqual([]);
  user.host.answer('QXPluginStateSyncTurboModule', 'getIsTestPermissions', refuse);
  await signInElsewhere(world, 'ada@example.com');
  user.host.emit('QXProfilePluginViewWillAppearEvent');
  await user.sees('Ada');
  told.resolve(true);
  await new Promise(resolve => setTimeout(resolve, 100));
  await user.misses('version:300');
});

test('a developer is let in however late the phone app tells who that is', async () => {
  const user = await openPersonalCenter();
  await user.sees('Robin');
  const told = Promise.withResolvers<boolean>();
  user.host.answer('RTNProfileTurboModule', 'getShowDeveloperView', () => told.promise);
  hurry(user.window, quick);
  user.host.emit('QXProfilePluginViewWillAppearEvent');
  // Time enough to give up.
  await new Promise(resolve => setTimeout(resolve, 200));
  told.resolve(true);
  await user.sees('Developer Options');
});
