/*
 * Checks on three systems that published data points reach the listeners and can be loaded again,
 * and that a host without the module or its methods rejects at once. `openDevice` puts the phone's
 * tools and the functions under test into one object.
 */
import { openPhone, type PhoneOptions } from '@norvane/devhost/testing/phone';
import { expect, test, vi } from 'vitest';

async function openDevice(options?: PhoneOptions) {
  const phone = await openPhone(options);
  const path = '/packages/qxiot-sdk/src/dataPoints/dataPoints.ts';
  return { ...phone, ...(await phone.load<typeof import('./dataPoints')>(path)) };
}

type Host = typeof import('@norvane/sdk/src/host/QXPluginDevice');

test.each(['android', 'ios', 'harmony'] as const)(
  'on %s a device tells what has changed until the handler is removed',
  async system => {
    const device = await openDevice({ system, signedIn: '1' });
    const { QXPluginDevice: host } = await device.load<Host>('/packages/sdk/src/host/QXPluginDevice.ts');
    await host?.subscription('vacuum-1000', 'key-of-vacuum-1000');
    const [first, second] = [vi.fn(), vi.fn()];
    // `first` is added twice but hears of the change once, and one removal is enough to silence
    // it.
    for (const handler of [first, first, second]) device.addDpsChangeListener(handler);
    expect(await device.publishDps({ 201: 2 })).toBe(true);
    device.removeDpsChangeListener(first);
    // Null counts as a value: it reaches the listener that is left, and loading gives it back
    // beside the earlier 201.
    await device.publishDps({ 202: null });
    expect(first.mock.calls).toEqual([[{ 201: 2 }]]);
    expect(second.mock.calls).toEqual([[{ 201: 2 }], [{ 202: null }]]);
    expect(await device.loadDps()).toEqual({ 201: 2, 202: null });
  },
);

test.each([
  ['the device module', 'QXPluginDevice'],
  ['its methods', 'QXPluginDevice.loadDps,QXPluginDevice.publishDps'],
])('without %s nobody waits for an answer', async (_, without) => {
  const device = await openDevice({ without });
  // Adding a listener must not throw either, although there is no device to hear from.
  device.addDpsChangeListener(vi.fn());
  await expect(device.publishDps({ 201: 1 })).rejects.toThrow('Native method not found.');
  await expect(device.loadDps()).rejects.toThrow('Native method not found.');
});
