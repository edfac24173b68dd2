import type { HomeDevices, IotDevice } from '../packages/sdk/src/devices/HomeDevices';
import type { ProductRecord, ProductResponse } from '../packages/sdk/src/products/ProductResponse';
import { keptForPlugins, keptNow } from './featureCache';
import { HostRefusal } from './hostModule';
import { language } from './language';
import { network } from './network';
import { parameters } from './parameters';
import { currentSession } from './session';

/** The user's own devices first, then those that others share. */
const devicesIn = (home?: HomeDevices): IotDevice[] => [
  ...(home?.devices ?? []),
  ...(home?.receivedDevices ?? []),
];

export async function deviceOf(duid?: string): Promise<IotDevice> {
  const devices = devicesIn(await keptForPlugins('HomeDevices'));
  const device = devices.find(known => known.duid === duid);
  if (device) return device;
  const others = devices.map(known => known.duid).join(', ');
  throw new HostRefusal(
    404,
    others ? `The user has no device ${duid}, but ${others}` : 'The user has no device',
  );
}

const findProduct = (catalogue?: ProductResponse, device?: IotDevice): ProductRecord | undefined =>
  catalogue?.categoryDetailList
    .flatMap(({ productList = [] }) => productList)
    .find(({ qxiotid }) => qxiotid === device?.productId);

/** The device's product in the catalogue. */
export const productOf = async (device: IotDevice) =>
  findProduct(await keptForPlugins('ProductResponse'), device);

const ownId = (home?: HomeDevices) => parameters.duid ?? devicesIn(home)[0]?.duid;

/** The device of the running plug-in. */
export const ownDevice = async () => deviceOf(ownId(await keptForPlugins('HomeDevices')));

const learn = () =>
  ownDevice()
    .then(productOf)
    .catch(({ message }) => {
      const reason = currentSession() ? message : 'Nobody is signed in';
      console.warn(`The plug-in runs without a device: ${reason}`);
    });

/**
 * The global variables that the phone app sets before it starts the plug-in of a device. A phone that is offline at its
 * first start only learns of the device once it is online, so what these say of it is looked up at each reading.
 */
export async function deviceGlobals(): Promise<object> {
  window.addEventListener('online', learn);
  await learn();
  return {
    get deviceId() {
      return ownId(keptNow('HomeDevices'));
    },
    get deviceModel() {
      const home = keptNow('HomeDevices');
      const device = devicesIn(home).find(({ duid }) => duid === ownId(home));
      return findProduct(keptNow('ProductResponse'), device)?.model;
    },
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
