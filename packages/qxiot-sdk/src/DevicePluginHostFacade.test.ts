import { holdTimers } from '@norvane/devhost/testing/holdTimers';
import { openPhone, type PhoneOptions } from '@norvane/devhost/testing/phone';
import { online, quick } from '@norvane/sdk/src/limits/limits';
import { expect, test, vi } from 'vitest';

async function openFacade(options: PhoneOptions = {}, globals: object = {}) {
  const phone = await openPhone(options);
  Object.assign(phone.window, { deviceId: '7', ...globals });
  const path = '/packages/qxiot-sdk/src/DevicePluginHostFacade.ts';
  const { DevicePluginHostFacade: facade } =
    await phone.load<typeof import('./DevicePluginHostFacade')>(path);
  const calls = () =>
    phone.host.calls
      .filter(({ module }) => module === 'QXPluginSDK')
      .map(({ method, args }) => [method, ...args]);
  return { ...phone, facade, calls };
}

/** Another maker's app, as far as the test needs one. */
async function openForeign(parts: object) {
  const phone = await openPhone({ without: 'QXPluginSDK' });
  Object.assign(phone.window, { deviceId: '7' });
  const folder = '/packages/qxiot-sdk/src';
  const { foreignHost } = await phone.load<typeof import('./foreign/foreignHost')>(
    `${folder}/foreign/foreignHost.ts`,
  );
  Object.assign(foreignHost, parts);
  const { DevicePluginHostFacade: facade } = await phone.load<typeof import('./DevicePluginHostFacade')>(
    `${folder}/DevicePluginHostFacade.ts`,
  );
  return { ...phone, facade };
}

test('the host gets what it takes, in its order', async () => {
  const { host, facade, calls } = await openFacade();
  host.answer('QXPluginSDK', 'addOrSetTimer', null);
  expect(await facade.qxAddOrEditTimer(1, 2, 3, 4)).toBe(true);
  facade.keepScreenOn(false);
  facade.logEventRecordView('from', 'to', 9);
  expect(calls()).toEqual([
    ['addOrSetTimer', '7', 4, 2, 1, 3],
    ['keepScreenOn', true],
    ['eventRecordView', 'from', 'to', 9, {}],
  ]);
});

test('what a timer fails with reaches the caller, and a host without sound ends it at once', async () => {
  const { host, facade } = await openFacade();
  host.answer('QXPluginSDK', 'removeTimer', () => {
    throw 'full';
  });
  await expect(facade.delServerTimer({})).rejects.toBe('full');
  const callback = vi.fn();
  facade.startPlay('a', 1, callback);
  expect(callback).toHaveBeenCalledWith(true, {});
  await expect(facade.collectUserInfo('', 1, 2)).rejects.toThrow('Native method not found.');
});

test.each([
  ['first Chinese', { 1: { countryCode: 'CN' } }, 1, 'cn'],
  ['first hidden', { 1: { countryCode: '--' } }, 1, '--'],
  ['second Chinese', { 1: { countryCode: 'US' }, 2: { countryCode: 'cn' } }, 1, 'cn'],
  ['first unknown', { 1: { countryCode: '' }, 2: { countryCode: 'US' } }, 0, ''],
  ['first foreign', { 1: { countryCode: 'US' } }, 2, 'not-cn'],
  ['neither', {}, 2, 'not-cn'],
  ['no answer', null, 0, ''],
])('operators: %s', async (_, operators, code, country) => {
  const { host, facade } = await openFacade();
  host.answer('QXPluginSDK', 'getOperatorsInfo', operators);
  expect(await facade.getOperatorsCountryCode()).toBe(code);
  expect(facade.MCC).toBe(country);
});

const policy = (version: number | null) => ({ type: 'PRIVACY_POLICY', version });
const terms = (version: number) => ({ type: 'USER_AGREEMENT', version });

test.each([
  ['all of them', [policy(2), terms(1)], [policy(2), terms(3)], true],
  ['an older one', [policy(1), policy(2), terms(1)], [policy(1), terms(1)], false],
  ['what has no version', [policy(2), policy(null), terms(1)], [policy(1), terms(1)], false],
  ['one of two', [policy(0), terms(1)], [terms(1)], false],
  ['more than there are', [policy(1)], [policy(1), terms(1)], false],
])('signed agreements: %s', async (_, product, signed, isSigned) => {
  const { host, facade } = await openFacade();
  host.answer('QXPluginSDK', 'getProductAgreements', product);
  host.answer('QXPluginSDK', 'getPluginAgreements', signed);
  expect(await facade.hasSignLastestPluginPrivacyAgreement()).toBe(isSigned);
});

test('what the phone lists is passed on with its nulls', async () => {
  const { host, facade } = await openFacade({ system: 'ios' });
  const list = [{ name: 'a', size: null }];
  for (const method of ['readFileListAtPath', 'getProductAgreements', 'getPluginAgreements']) {
    host.answer('QXPluginSDK', method, list);
  }
  expect(await facade.readFileListAtPath('a')).toEqual(list);
  expect(await facade.getProductAgreements()).toEqual(list);
  expect(await facade.getPluginAgreements()).toEqual(list);
});

test('slow phones have time to read', async () => {
  const { host, window, facade } = await openFacade();
  const found = Promise.withResolvers();
  for (const method of ['readFile', 'readFileListAtPath', 'getValue', 'getAPPSandboxUsageInfo']) {
    host.answer('QXPluginSDK', method, () => found.promise);
  }
  const passTime = holdTimers(window, quick.within);
  const answers = Promise.all([
    facade.readFilePromise('a'),
    facade.readFileListAtPath('a'),
    facade.getValue('a'),
    facade.getAPPSandboxUsageInfo(),
  ]);
  passTime();
  found.resolve([]);
  expect(await answers).toEqual([[], [], [], []]);
});

test('hidden menus open for test accounts, but not on HarmonyOS', async () => {
  const tester: PhoneOptions = { signedIn: '1', testBuild: '1' };
  expect((await openFacade(tester)).facade.isTestModeSupport()).toBe(true);
  expect((await openFacade()).facade.isTestModeSupport()).toBe(false);
  expect((await openFacade({ ...tester, system: 'harmony' })).facade.isTestModeSupport()).toBe(false);
});

test('models are told apart by name', async () => {
  const { facade } = await openFacade({}, { deviceModel: 'norvane.c6.2.V3' });
  expect([facade.isV1Model(), facade.isV3Model(), facade.isModel([])]).toEqual([false, true, false]);
  const other = await openFacade({}, { deviceModel: 'norvane.c6.2' });
  const families = ['C6', 'C7', 'C8', 'C9'] as const;
  expect(families.map(name => other.facade[`isModelFamily${name}`]())).toEqual([true, true, false, true]);
});

test('lists and texts get a method each, which no loop meets', async () => {
  const { window } = await openFacade();
  const list = (window as unknown as typeof globalThis).Array.of<unknown>(1);
  expect([list.hasElement(1), list.hasElement('1')]).toEqual([true, false]);
  const met = [];
  for (const key in list) met.push(key);
  expect(met).toEqual(['0']);
  const text = new (window as unknown as typeof globalThis).String('$' + '{a} $' + '{b} {a}');
  expect(text.templateStringWithParams({ a: '$&' })).toBe('$& $' + '{b} {a}');
});

test("in another maker's app values are kept together, and none is lost", async () => {
  let kept: string | undefined;
  const smarthome = {
    batchGetDeviceDatas: async () => ({ 7: { 'prop.s_mixxx': kept } }),
    batchSetDeviceDatas: async (devices: { props: Record<string, string> }[]) => {
      kept = devices[0]?.props['prop.s_mixxx'];
    },
  };
  const { facade } = await openForeign({ Service: { smarthome } });
  expect(await facade.getValue('a')).toBeNull();
  await Promise.all([facade.setValue('a', 1), facade.setValue('b', 2)]);
  expect([await facade.getValue('a'), kept]).toEqual([1, '{"a":1,"b":2}']);
});

test("another maker's app does what it can, and nobody waits for the rest", async () => {
  const getDeviceWifi = () => ({ callMethod: async () => 'done' });
  const { facade } = await openForeign({ Device: { getDeviceWifi } });
  const callback = vi.fn();
  facade.callMethod('start', [], {}, callback);
  await expect.poll(() => callback.mock.calls).toEqual([[true, 'done']]);
  facade.readFile('a', callback);
  await expect.poll(() => callback.mock.calls[1]).toEqual([false, expect.any(Object)]);
  await expect(facade.uploadFilesToOss([])).rejects.toBe('not support on MiApp');
  await expect(facade.getSceneOrders()).rejects.toThrow('Mi App does not support scene.');
  expect([facade.isMiApp, facade.getDeviceType(), facade.isSupportFirmwareVersion()]).toEqual([
    true,
    -1,
    true,
  ]);
  expect(facade.openChangeDeviceName()).toBeUndefined();
});

test("another maker's app has time for a download, and for what it asks the user", async () => {
  const file = Promise.withResolvers();
  const update = Promise.withResolvers();
  const { window, facade } = await openForeign({
    Host: { file: { downloadFile: () => file.promise } },
    Device: { checkFirmwareUpdateAndAlert: () => update.promise },
  });
  const passTime = holdTimers(window, online.within);
  const callback = vi.fn();
  facade.downloadFile('https://files.example/voice', 'voice', callback);
  const answer = facade.checkFirmwareUpdateAndAlert();
  passTime();
  file.resolve('saved');
  update.resolve('later');
  expect(await answer).toBe('later');
  await expect.poll(() => callback.mock.calls).toEqual([[true, 'saved']]);
});
