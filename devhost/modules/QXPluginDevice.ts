import type { DataPoints, QXPluginDeviceSpec } from '../../packages/sdk/src/host/QXPluginDevice';
import { deviceOf, tellDevice } from '../devices';
import { emitToPlugin } from '../emitToPlugin';
import { HostRefusal, type Implementation, takes, valueCallback } from '../hostModule';
import { memory } from '../memory';
import { eventSource } from './eventSource';

let subscription: { duid: string; localKey: string } | undefined;

/** The device that the plug-in has subscribed to. The other calls refer to it without naming it. */
async function servedDevice() {
  if (!subscription) throw new HostRefusal(404, 'The plug-in has subscribed to no device');
  const device = await deviceOf(subscription.duid);
  if (device.localKey !== subscription.localKey) throw new HostRefusal(403, 'This is not the local key');
  return device;
}

const place = (duid: string) => `dataPoints/${duid}`;
const dataPoints = (duid: string) => memory.get<DataPoints>(place(duid)) ?? { 201: 1 };

export const QXPluginDevice: Implementation<QXPluginDeviceSpec> = {
  ...eventSource,
  subscription: takes(2, (duid, localKey) => {
    subscription = { duid, localKey };
  }),
  loadDps: async () => dataPoints((await servedDevice()).duid),
  publishDps: valueCallback(2, async (changes: DataPoints) => {
    const device = await servedDevice();
    await tellDevice(device);
    memory.set(place(device.duid), { ...dataPoints(device.duid), ...changes });
    emitToPlugin('QXDeviceDpsUpdateEvent', changes);
    return true;
  }),
};
