import { draw } from '@norvane/devhost/testing/draw';
import { expect, test } from 'vitest';
import { hostGlobals } from '../host/hostGlobals';
import { useDevice } from './useDevice';

function Page() {
  const { device, dps } = useDevice();
  return `${device?.name} ${JSON.stringify(dps)}`;
}

test('all pages share a device, which the phone app may know only later', async () => {
  hostGlobals.deviceId = 'lamp-1';
  const shared = { duid: 'lamp-1', name: 'Lamp', localKey: 'key' };
  const { answer, calls, emit } = window.host;
  answer('QXPluginStateSyncTurboModule', 'loadFeatureCache', null);
  answer('QXPluginDevice', 'subscription', null);
  answer('QXPluginDevice', 'loadDps', { 1: 0, 2: 50 });
  const first = draw(<Page />).page;
  await expect.poll(() => calls.some(({ method }) => method === 'loadFeatureCache')).toBe(true);

  answer('QXPluginStateSyncTurboModule', 'loadFeatureCache', { devices: null, receivedDevices: [shared] });
  const second = draw(<Page />).page;
  for (const page of [first, second]) await expect.poll(() => page.textContent).toBe('Lamp {"1":0,"2":50}');
  expect(calls.find(({ method }) => method === 'subscription')?.args).toEqual(['lamp-1', 'key']);
  emit('QXDeviceDpsUpdateEvent', { 1: 1 });
  for (const page of [first, second]) await expect.poll(() => page.textContent).toBe('Lamp {"1":1,"2":50}');
});
