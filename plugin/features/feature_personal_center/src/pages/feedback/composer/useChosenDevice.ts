import { getFeatureStorage } from '@norvane/sdk/src/composition/getFeatureStorage';
import type { QXDeviceModel } from '@norvane/sdk/src/devices/QXDeviceModel';
import { attempt } from '@norvane/sdk/src/log/attempt';
import { useEffect, useState } from 'react';
import { refreshDevices } from '../../../shell/devices/refreshDevices';
import { useDevices } from '../../../shell/devices/useDevices';

interface Choice {
  device?: QXDeviceModel;
  /** False for the first device, which stands in until the user chooses. */
  isOwn: boolean;
}

/** The user's devices, and the one that a feedback is about: the first of them unless one is given. */
export function useChosenDevice(given?: QXDeviceModel) {
  const { devices: all, loading } = useDevices();
  const devices = all.filter(device => !device.isNotProductWhitelisted());
  const [choice, setChoice] = useState<Choice>({ device: given, isOwn: given !== undefined });
  const device = renewed(choice, devices);
  if (device !== choice.device) setChoice({ ...choice, device });
  useEffect(refreshDevices, []);

  const product = device?.getProduct().qxiotid ?? '';
  useEffect(() => {
    const key = 'QXStorageKey_ProductSugSelectProduct';
    attempt(key, getFeatureStorage().setStringAsync(key, product));
  }, [product]);

  return {
    devices,
    loading,
    device,
    choose: (chosen: QXDeviceModel) => setChoice({ device: chosen, isOwn: true }),
  };
}

/**
 * The device stays the same, whatever comes before it in later lists. When it has left the home, only the user's own
 * choice stays: they may have written about it already.
 */
export const renewed = ({ device, isOwn }: Choice, devices: QXDeviceModel[]) =>
  devices.find(one => one.getDuid() === device?.getDuid()) ?? (isOwn ? device : devices[0]);
