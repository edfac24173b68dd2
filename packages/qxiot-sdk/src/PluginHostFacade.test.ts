/*
 * Checks what the facade makes of its callers' arguments and of the host's answers, using a
 * simulated phone. Tests set answers by module and method, call the facade, and compare either the
 * result or the recorded calls. Several tests leave out host modules or let them refuse, to show
 * which failures reach the caller and which become a plain value.
 */
import { openPhone, type PhoneOptions } from '@norvane/devhost/testing/phone';
import { expect, test, vi } from 'vitest';

async function openFacade(options?: PhoneOptions) {
  const phone = await openPhone(options);
  const path = '/packages/qxiot-sdk/src/PluginHostFacade.ts';
  const { PluginHostFacade: facade } = await phone.load<typeof import('./PluginHostFacade')>(path);
  // Puts each call into one flat list, the method first and then its arguments, so that a test can
  // compare names and order at once.
  const calls = (module: string) =>
    phone.host.calls.filter(call => call.module === module).map(({ method, args }) => [method, ...args]);
  return { ...phone, facade, calls };
}

/**
 * Throws a plain object instead of an Error, so a test can check that code and message arrive
 * unchanged.
 */
const refuse = () => {
  throw { code: 7, message: 'busy' };
};

// Android has one host method for lists and another for records, while iOS takes both through
// `callMethod`.
test.each([
  ['android', ['callMethod', 'callMethodWithObject']],
  ['ios', ['callMethod', 'callMethod']],
] as const)('%s takes lists and records through its own doors', async (system, doors) => {
  const { facade, calls } = await openFacade({ system, signedIn: '1' });
  const callback = vi.fn();
  facade.callMethod('mower-1000', 'start', [1], {}, callback);
  facade.callMethod('washer-1000', 'start', { a: 1 }, {}, callback);
  expect(calls('QXPluginMultiDevice')).toEqual([
    [doors[0], 'mower-1000', 'start', [1], {}],
    [doors[1], 'washer-1000', 'start', { a: 1 }, {}],
  ]);
  // The washing machine is offline.
  await expect
    .poll(() => callback.mock.calls)
    .toEqual([
      [true, 'ok'],
      [false, expect.objectContaining({ code: 503 })],
    ]);
});

test('the host gets what it takes, in its order', async () => {
  const { host, facade, calls, window } = await openFacade();
  // The id is set after the facade was loaded, yet the share page gets '7', so it is read at the
  // time of the call.
  Object.assign(window, { deviceId: '7' });
  const answers = { saveDeviceExtraValue: 'kept', openDeleteDevice: null, openDeviceSharePage: null };
  for (const [method, answer] of Object.entries(answers)) host.answer('QXPluginSDK', method, answer);
  // The facade takes the key first, but the host wants the value first.
  expect(await facade.saveDeviceExtraValue('key', 'value')).toBe('kept');
  // A press handler passes its event along; the recorded call shows that it is dropped.
  facade.openDeleteDevice({ a: 'press' });
  facade.openDeviceSharePage();
  expect(calls('QXPluginSDK')).toEqual([
    ['saveDeviceExtraValue', 'value', 'key'],
    ['openDeleteDevice'],
    ['openDeviceSharePage', '7'],
  ]);
});

// The id is asked for as the text '42' but matches the number 42, and the scenes keep their order
// 3, 1. Entries without `sceneIds`, other devices and a null answer do no harm.
test.each([
  ['a number for the text', { result: [{ duid: 1 }, { duid: 42, sceneIds: [3, 1] }] }, [3, 1]],
  ['other devices', { result: [{ duid: '4', sceneIds: [3] }] }, []],
  ['nothing', null, []],
])('scenes of a device when the host tells of %s', async (_, answer, order) => {
  const { host, facade } = await openFacade();
  host.answer('QXPluginMultiDevice', 'getSceneOrders', answer);
  expect(await facade.getSceneOrders('42')).toEqual(order);
});

test.each([
  ['own', false, 'getRoomList'],
  ['shared', true, 'getShareDeviceRooms'],
])('rooms of an %s device, or why there are none', async (_, isShared, method) => {
  const { host, facade } = await openFacade();
  // This answer decides which of the two room lists is asked for.
  host.answer('QXPluginMultiDevice', 'isShareDevice', isShared);
  host.answer('QXPluginMultiDevice', method, { rooms: 2, floor: null });
  const callback = vi.fn();
  await facade.getRoomList('7', callback);
  await expect.poll(() => callback.mock.calls).toEqual([[true, { rooms: 2, floor: null }]]);
  host.answer('QXPluginMultiDevice', method, refuse);
  await facade.getRoomList('7', callback);
  // The first callback call was the success above, so it is skipped. A refusal arrives through the
  // callback as false with the error, and the awaited call itself doesn't reject.
  await expect.poll(() => callback.mock.calls.slice(1)).toEqual([[false, { code: 7, message: 'busy' }]]);
});

test('a host without services for devices keeps nobody waiting', async () => {
  const { facade } = await openFacade({ without: 'QXPluginSDK,QXPluginMultiDevice,QXFileModule' });
  expect([facade.apiLevel, facade.appBuildVersion(), facade.currentAppVersion()]).toEqual([
    0,
    'Unknown',
    'no support',
  ]);
  // Missing services show in three ways: simple questions get a fallback at once, some promises
  // resolve to an empty value, and the others reject.
  expect(facade.getDeviceName('7')).toBeUndefined();
  expect([await facade.downloadFile('a', 'b'), await facade.readFileListAtPath('a')]).toEqual([{}, null]);
  const questions = [facade.getValue('a'), facade.deleteDevice(), facade.enterDeviceMainPlugin('7')];
  for (const question of questions) await expect(question).rejects.toThrow('Native method not found.');
  // This one rejects with a bare string instead of an Error, hence `toBe` and not `toThrow`.
  await expect(facade.setSmartSceneParams(1, 2)).rejects.toBe('Native method not found.');
});

test('a role that is refused reaches the caller, and the log without the request', async () => {
  const { host, facade, calls } = await openFacade();
  // The caller gets the refusal with its `config`, but the log line keeps only `code` and `msg`,
  // so the token in the headers is never written there.
  const refusal = { code: 7, msg: 'busy', config: { headers: { token: 'secret' } } };
  host.answer('QXProfileTurboModule', 'getUserRole', () => {
    throw refusal;
  });
  await expect(facade.getUserRole('m1', 'c1')).rejects.toEqual(refusal);
  expect(calls('QXAppSysTurboModule')).toContainEqual([
    'error',
    'QXFirewareUpdateDetail',
    '获取用户角色失败: {"code":7,"msg":"busy"}',
  ]);
});
