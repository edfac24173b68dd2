import { recordsIn } from '../cloud/recordsIn';
import { withoutNulls } from '../text/withoutNulls';
import type { HomeDevices, IotDevice, IotProduct } from './HomeDevices';

const lists = ['devices', 'receivedDevices', 'products'];

/** The home in an answer, its lists empty where they are null; null for any other answer, so that it never replaces a good one. */
export function homeIn(answer: unknown): HomeDevices | null {
  if (!lists.some(name => name in Object(answer))) return null;
  const {
    devices = [],
    receivedDevices = [],
    products = [],
  } = withoutNulls(answer) as Record<string, unknown>;
  if (![devices, receivedDevices, products].every(Array.isArray)) return null;
  return {
    devices: devicesIn(devices),
    receivedDevices: devicesIn(receivedDevices),
    products: recordsIn<IotProduct>(products),
  };
}

/** One without an id can't be told from others. One without a name has an empty one. */
const devicesIn = (list: unknown) =>
  recordsIn<Partial<IotDevice>>(list)
    .filter((device): device is IotDevice => Boolean(device.duid))
    .map(device => ({ ...device, name: String(device.name ?? '') }));
