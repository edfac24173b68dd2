import { openPhone, type PhoneOptions } from '@norvane/devhost/testing/phone';
import { expect, test, vi } from 'vitest';

async function openDevice(options?: PhoneOptions) {
  const phone = await openPhone(options);
  const path = '/packages/qxiot-sdk/src/dataPoints/dataPoints.ts';
  return { ...phone, ...(await phone.load<typeof import('./dataPoints')>(path)) };
}

test.each(['android', 'ios', 'harmony'] as const)(
  'on %s a device is heard until its handler is removed',
  async system => {
    const { host, ...device } = await openDevice({ system });
    const [first, second] = [vi.fn(), vi.fn()];
    for (const handler of [first, first, second]) device.addDpsChangeListener(handler);
    host.emit('QXDeviceDpsUpdateEvent', { 201: 2 });
    device.removeDpsChangeListener(first);
    host.emit('QXDeviceDpsUpdateEvent', { 201: 3 });
    expect(first.mock.calls).toEqual([[{ 201: 2 }]]);
    expect(second.mock.calls).toEqual([[{ 201: 2 }], [{ 201: 3 }]]);

    expect(await device.publishDps({ 202: null })).toBe(true);
    expect(await device.loadDps()).toEqual({ 201: 1, 202: null });
  },
);

test('without the device module nobody waits for an answer', async () => {
  const device = await openDevice({ without: 'QXPluginDevice' });
  device.addDpsChangeListener(vi.fn());
  await expect(device.publishDps({ 201: 1 })).rejects.toThrow('Native method not found.');
  await expect(device.loadDps()).rejects.toThrow('Native method not found.');
});
