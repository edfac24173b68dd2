import { getPlatformStorage } from '@norvane/sdk/src/composition/getPlatformStorage';
import type { QXDeviceModel } from '@norvane/sdk/src/devices/QXDeviceModel';
import { attempt } from '@norvane/sdk/src/log/attempt';
import { useEffect, useState } from 'react';
import { refreshDevices } from '../../../shell/devices/refreshDevices';
import { useDevices } from '../../../shell/devices/useDevices';

/** The user's devices, and the one that a feedback is about: the first of them unless one is given. */
export function useChosenDevice(given?: QXDeviceModel) {
  const { devices: all, loading } = useDevices();
  const devices = all.filter(device => !device.isNotProductWhitelisted());
  const [chosen, choose] = useState(given);
  const device = renewed(chosen, devices);
  // The first device stays the chosen one, whatever comes before it in later lists.
  if (device !== chosen) choose(device);
  useEffect(refreshDevices, []);

  const product = device?.getProduct().qxiotid ?? '';
  useEffect(() => {
    const key = 'QXStorageKey_ProductSugSelectProduct';
    attempt(key, getPlatformStorage().setStringAsync(key, product));
  }, [product]);

  return { devices, loading, device, choose };
}

/** Keeps the chosen device even when it has left the home: the user may have written about it already. */
export const renewed = (chosen: QXDeviceModel | undefined, devices: QXDeviceModel[]) =>
  devices.find(device => device.getDuid() === chosen?.getDuid()) ?? chosen ?? devices[0];
