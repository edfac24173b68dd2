import type { IotDevice } from '../packages/sdk/src/devices/HomeDevices';
import type { ProductRecord } from '../packages/sdk/src/products/ProductResponse';
import { keptForPlugins } from './featureCache';
import { HostRefusal } from './hostModule';
import { language } from './language';
import { network } from './network';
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

/** The device's product in the catalogue. */
export async function productOf({ productId }: IotDevice): Promise<ProductRecord | undefined> {
  const { categoryDetailList } = await keptForPlugins('ProductResponse');
  return categoryDetailList
    .flatMap(({ productList = [] }) => productList)
    .find(({ qxiotid }) => qxiotid === productId);
}

/** The device of the running plug-in. */
export const ownDevice = async () => deviceOf(parameters.duid ?? (await devicesOfUser())[0]?.duid);

/** The global variables that the phone app sets before it starts the plug-in of a device. */
export async function deviceGlobals(): Promise<object> {
  const device = await ownDevice();
  return {
    deviceId: device.duid,
    deviceModel: (await productOf(device))?.model,
    systemInfo: { mobileModel: 'Browser' },
    // Android reports "iw-IL" for Hebrew.
    isRTL: /^(ar|he|iw)\b/.test(language.inForce()),
  };
}

/** A device can only be reached while it and the phone are online. */
export const isInReach = ({ online }: IotDevice) => online && network.isOnline();

/** Sends the device a command. It obeys if it can be reached. */
export async function tellDevice(device: IotDevice): Promise<'ok'> {
  if (!isInReach(device)) throw new HostRefusal(503, `${device.name} is offline`);
  return 'ok';
}
