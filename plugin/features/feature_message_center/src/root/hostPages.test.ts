import { expect, test } from 'vitest';
import { openMessageCenter } from '../testing/openMessageCenter';

const [main, tab] = ['MessageCenterMain', 'MessageCenterMainDiscoverEntry'];

/** Host methods that the message center can do without. */
const conveniences = [
  ['QXAmbitAppSysTurboModule', 'getSystemInsets'],
  ['QXAmbitDeviceTurboModule', 'getDevicePictures'],
  ['QXAmbitUserTurboModule', 'getQXUid'],
  ['QXAppSysModule', 'eventCommonV2WithEventIDDict'],
  ['QXAppSysModule', 'eventRecordView'],
  ['QXAppSysTurboModule', 'debug'],
  ['QXPluginDarkMode', 'getColorScheme'],
  ['QXPluginStateSyncTurboModule', 'getIsTestPermissions'],
  ['LocalizationModule', 'getLanguage'],
] as const;

test.each([
  [{ page: '', scene: '', colorMode: '' }, [main]],
  [{ page: tab, scene: 'sceneDevices' }, [main]],
  [{ page: 'DeviceMessage' }, [main]],
  [{ page: 'SystemMessage' }, [main, 'SystemMessage']],
  [{ page: 'ShareMessage', scene: 'sceneDiscover' }, [tab, 'ShareMessage']],
])('started with %o, the stack holds %o', async (properties, pages) => {
  const user = await openMessageCenter(properties);
  await expect.poll(user.views).toEqual(pages);
  for (const page of pages.toReversed().slice(1)) {
    expect(user.host.back()).toBe(false);
    await expect.poll(() => user.views().at(-1)).toBe(page);
  }
  expect(user.host.back()).toBe(true);
});

test('in a tab, the phone app opens pages and shows its tabs below the first alone', async () => {
  const user = await openMessageCenter({ scene: 'sceneDiscover' });
  const ask = (payload?: unknown) => user.host.emit('MessageCenterEvent', payload);
  await user.title().toBe('Notifications');
  ask({ page: 'PromotionMessage' });
  await user.title().toBe('Promotion Message');
  ask('{"page":"SystemMessage"}');
  await user.title().toBe('System Message');
  for (const payload of ['SystemMessage', undefined, {}, { page: 'DeviceMessage' }, { page: 'Nowhere' }]) {
    ask(payload);
  }
  ask({ page: main });
  await user.title().toBe('Notifications');
  const tabs = () => user.calls(/Tabbar$/).flat();
  await expect.poll(tabs).toEqual(['showTabbar', 'hideTabbar', 'hideTabbar', 'showTabbar']);
  expect(user.host.back()).toBe(true);
});

test('a page that the phone app asks for while the first one opens is not lost', async () => {
  const user = await openMessageCenter({}, host =>
    host.answer('QXPluginStateSyncTurboModule', 'getIsTestPermissions', () =>
      queueMicrotask(() => host.emit('MessageCenterEvent', { page: 'SystemMessage' })),
    ),
  );
  await user.title().toBe('System Message');
});

test('somebody else who signs in finds nothing of the former user', async () => {
  const user = await openMessageCenter({ scene: 'sceneDiscover' });
  await user.hear('message');
  await user.badges().toEqual(['System Message']);
  await user.tap('Sharing Message');
  await user.sees('Accept');
  user.host.answer('QXAmbitUserTurboModule', 'getQXUid', '1003');
  user.host.emit('MessageCenterWillAppear');
  await user.title().toBe('Notifications');
  await user.badges().toEqual([]);
});

const thrown = () => {
  throw new Error('busy');
};

test('a list that the phone app opens stays when it tells only later who is signed in', async () => {
  const user = await openMessageCenter({ page: 'SystemMessage' }, host =>
    host.answer('QXAmbitUserTurboModule', 'getQXUid', thrown),
  );
  await user.sees('Maintenance');
  user.host.answer('QXAmbitUserTurboModule', 'getQXUid', '1000');
  user.host.emit('MessageCenterWillAppear');
  await user.rests();
  await user.title().toBe('System Message');
  await user.sees('Maintenance');
});

test.each([
  ['refuses', thrown],
  ['knows nothing', null],
  ['answers nonsense', 7],
])('a phone app that %s still shows messages', async (_, answer) => {
  const user = await openMessageCenter({}, host => {
    for (const [module, method] of conveniences) host.answer(module, method, answer);
  });
  await user.sees('Living room');
  await user.tap('System Message');
  await user.sees('Maintenance');
});

test('a list that is open already shows what the phone app asks for it for', async () => {
  const user = await openMessageCenter({ page: 'SystemMessage' });
  await user.sees('Maintenance');
  await user.hear('message');
  user.host.emit('MessageCenterEvent', { page: 'SystemMessage' });
  await user.sees('New version');
  expect(user.host.back()).toBe(false);
  await user.title().toBe('Notifications');
});

test.each([
  ['android', 'Back', 'closePlugin', []],
  ['harmony', '返回', 'closeFeatureRN', ['QXMessage', '']],
] as const)(
  'on %s, the arrow of the first page leaves the message center',
  async (system, back, way, args) => {
    const user = await openMessageCenter({ system });
    await user.tap(back);
    await expect.poll(() => user.calls(/^close/)).toEqual([[way, ...args]]);
    expect(user.host.closed).toBe(true);
  },
);
