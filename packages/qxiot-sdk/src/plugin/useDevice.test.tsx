import { draw } from '@norvane/devhost/testing/draw';
import { flushSync } from 'react-dom';
import { expect, test } from 'vitest';
import { page as screen } from 'vitest/browser';
import { hostGlobals } from '../host/hostGlobals';
import { Text } from '../index';
import { useDevice } from './useDevice';

function Page() {
  const { device, dps, hasFailed, tryAgain } = useDevice();
  if (hasFailed) return <Text onPress={tryAgain}>No connection</Text>;
  return `${device?.name} ${JSON.stringify(dps)}`;
}

const home = (answer: unknown) =>
  window.host.answer('QXPluginStateSyncTurboModule', 'loadFeatureCache', answer);

test('all pages share the device, which is looked for until the phone app knows it', async () => {
  hostGlobals.deviceId = 'lamp-1';
  const { answer, calls, emit, setOnline } = window.host;
  answer('QXPluginDevice', 'subscription', null);
  answer('QXPluginDevice', 'loadDps', { 1: 0, 2: 50 });
  home(null);
  const pages = [draw(<Page />).page, draw(<Page />).page];
  const show = async (text: string) => {
    for (const page of pages) await expect.poll(() => page.textContent).toBe(text);
  };
  await show('No connection');

  home({ devices: null, receivedDevices: [{ duid: 'lamp-1', name: 'Lamp', localKey: 'key' }] });
  setOnline(false);
  setOnline(true);
  await show('Lamp {"1":0,"2":50}');
  const subscriptions = calls.filter(({ method }) => method === 'subscription');
  expect(subscriptions.map(({ args }) => args)).toEqual([['lamp-1', 'key']]);
  emit('QXDeviceDpsUpdateEvent', { 1: 1 });
  await show('Lamp {"1":1,"2":50}');

  const loadings = () => calls.filter(({ method }) => method === 'loadDps').length;
  const before = loadings();
  answer('QXPluginDevice', 'loadDps', { 1: 0, 2: 20 });
  setOnline(false);
  setOnline(true);
  await show('Lamp {"1":0,"2":20}');
  expect(loadings()).toBe(before + 1);
});

test('a plug-in that is started again in the same program shows the device of that start', async () => {
  const { answer, emit } = window.host;
  home({ devices: ['lamp-1', 'lamp-2'].map(duid => ({ duid, name: duid, localKey: 'key' })) });
  let connected: unknown;
  answer('QXPluginDevice', 'subscription', (duid: unknown) => {
    connected = duid;
  });
  const late = Promise.withResolvers<object>();
  answer('QXPluginDevice', 'loadDps', () => (connected === 'lamp-1' ? late.promise : { 1: 0 }));

  hostGlobals.deviceId = 'lamp-1';
  const { page, redraw } = draw(<Page />);
  await expect.poll(() => page.textContent).toBe('lamp-1 undefined');
  emit('QXDeviceDpsUpdateEvent', { 2: 50 });

  redraw(null);
  hostGlobals.deviceId = 'lamp-2';
  redraw(<Page />);
  late.resolve({ 3: 7 });
  await expect.poll(() => page.textContent).toBe('lamp-2 {"1":0}');
  expect(connected).toBe('lamp-2');
});

test('a page can try again when connecting has failed', async () => {
  const { answer, setOnline } = window.host;
  hostGlobals.deviceId = 'lamp-1';
  answer('QXPluginDevice', 'subscription', null);
  answer('QXPluginDevice', 'loadDps', { 1: 0 });
  home(null);
  // Otherwise it may be tried again before the tap.
  setOnline(false);
  const { page } = draw(<Page />);
  await expect.element(screen.getByText('No connection')).toBeVisible();
  home({ devices: [{ duid: 'lamp-1', name: 'Lamp' }] });
  await screen.getByText('No connection').click();
  await expect.poll(() => page.textContent).toBe('Lamp {"1":0}');
});

test('what a device reports shows once all its data points are loaded', async () => {
  const { answer, emit } = window.host;
  hostGlobals.deviceId = 'lamp-1';
  home({ devices: [{ duid: 'lamp-1', name: 'Lamp' }] });
  const report = (dps: object) => flushSync(() => emit('QXDeviceDpsUpdateEvent', dps));
  answer('QXPluginDevice', 'subscription', null);
  const loaded = Promise.withResolvers<object>();
  answer('QXPluginDevice', 'loadDps', loaded.promise);
  const { page } = draw(<Page />);
  await expect.poll(() => page.textContent).toBe('Lamp undefined');
  report({ 2: 60 });
  expect(page.textContent).toBe('Lamp undefined');
  loaded.resolve({ 1: 0, 2: 50 });
  await expect.poll(() => page.textContent).toBe('Lamp {"1":0,"2":60}');
});

test('a report after loading has failed loads again', async () => {
  const { host } = window;
  hostGlobals.deviceId = 'lamp-1';
  home({ devices: [{ duid: 'lamp-1', name: 'Lamp' }] });
  host.answer('QXPluginDevice', 'subscription', null);
  host.answer('QXPluginDevice', 'loadDps', () => {
    throw new Error('Busy');
  });
  // Otherwise the page may try again by itself.
  host.setOnline(false);
  const { page } = draw(<Page />);
  await expect.poll(() => page.textContent).toBe('No connection');
  host.answer('QXPluginDevice', 'loadDps', { 1: 1, 2: 50 });
  host.emit('QXDeviceDpsUpdateEvent', { 1: 1 });
  await expect.poll(() => page.textContent).toBe('Lamp {"1":1,"2":50}');
});
