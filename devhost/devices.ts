import type { IotDevice } from '../packages/sdk/src/devices/HomeDevices';
import type { ProductRecord } from '../packages/sdk/src/products/ProductResponse';
import { keptForPlugins } from './featureCache';
import { HostRefusal } from './hostModule';
import { language } from './language';
import { parameters } from './parameters';

/** The user's own devices first, then those that others share. */
async function devicesOfUser(): Promise<IotDevice[]> {
  const { devices, receivedDevices } = await keptForPlugins('HomeDevices');
  return [...(devices ?? []), ...(receivedDevices ?? [])];
}

export async function deviceOf(duid?: string): Promise<IotDevice> {
  const device = (await devicesOfUser()).find(known => known.duid === duid);
  if (!device) throw new HostRefusal(404, `The user has no device ${duid}`);
  return device;
}

/** What the catalogue says of the device's product. */
export async function productOf({ productId }: IotDevice): Promise<ProductRecord | undefined> {
  const { categoryDetailList } = await keptForPlugins('ProductResponse');
  return categoryDetailList
    .flatMap(({ productList = [] }) => productList)
    .find(({ qxiotid }) => qxiotid === productId);
}

/** The device whose plug-in runs. */
export const ownDevice = async () => deviceOf(parameters.duid ?? (await devicesOfUser())[0]?.duid);

/** What the phone app lays down for the plug-in of a device before it starts. */
export async function deviceGlobals(): Promise<object> {
  const device = await ownDevice();
  return {
    deviceId: device.duid,
    deviceModel: (await productOf(device))?.model,
    systemInfo: { mobileModel: 'Browser' },
    isRTL: ['ar', 'he'].includes(language.inForce()),
  };
}

/** A device does what it is told, unless it is offline. */
export async function tellDevice({ name, online }: IotDevice): Promise<'ok'> {
  if (!online) throw new HostRefusal(503, `${name} is offline`);
  return 'ok';
}
