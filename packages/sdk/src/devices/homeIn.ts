import { recordsIn } from '../cloud/recordsIn';
import { withTexts } from '../cloud/withTexts';
import { withoutNulls } from '../text/withoutNulls';
import type { HomeDevices, IotDevice, IotProduct } from './HomeDevices';

const lists = ['devices', 'receivedDevices', 'products'];

/**
 * Reads the home in an answer; a list that is null or missing becomes an empty one. Returns null for any other answer,
 * so that it can't replace good data.
 */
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
    products: recordsIn<IotProduct>(products).map(product => withTexts(product, 'model')),
  };
}

/** Devices without an id can't be told apart and are left out. A missing name becomes an empty one. */
const devicesIn = (list: unknown) =>
  recordsIn<Partial<IotDevice>>(list)
    .filter((device): device is IotDevice => Boolean(device.duid))
    .map(({ name = '', ...device }) =>
      withTexts({ ...device, name }, 'name', 'sn', 'localKey', 'fv', 'pv', 'newFeatureSet'),
    );
