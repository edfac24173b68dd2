import { full } from '@norvane/sdk/src/composition/editions/full';
import { getDeviceUseCase } from '@norvane/sdk/src/composition/getDeviceUseCase';
import { getPlatformStorage } from '@norvane/sdk/src/composition/getPlatformStorage';
import type { QXDeviceModel } from '@norvane/sdk/src/devices/QXDeviceModel';
import { attempt } from '@norvane/sdk/src/log/attempt';
import { QXLog } from '@norvane/sdk/src/log/QXLog';
import { useEffect, useState } from 'react';
import { useIsOffline } from '../../../shell/useIsOffline';

interface Choice {
  /** Undefined until they are known. */
  devices?: QXDeviceModel[];
  device?: QXDeviceModel;
}

const refreshDevices = () => getDeviceUseCase(full).refresh();

/** The user's devices, and the one that a feedback is about: the first of them unless one is given. */
export function useChosenDevice(device?: QXDeviceModel) {
  const [choice, setChoice] = useState<Choice>({ device });

  useEffect(() => {
    const subscription = getDeviceUseCase(full)
      .getDeviceListObservable()
      .subscribe({
        next: ({ whitelistDevices }) => setChoice(before => withDevices(before, whitelistDevices)),
        error(error) {
          QXLog.error('getDeviceListObservable', error);
          setChoice(({ devices = [], device }) => ({ devices, device }));
        },
      });
    refreshDevices();
    return () => subscription.unsubscribe();
  }, []);
  useIsOffline(refreshDevices);

  const product = choice.device?.getProduct().qxiotid ?? '';
  useEffect(() => {
    const key = 'QXStorageKey_ProductSugSelectProduct';
    attempt(key, getPlatformStorage().setStringAsync(key, product));
  }, [product]);

  return {
    ...choice,
    choose: (chosen: QXDeviceModel) => setChoice(before => ({ ...before, device: chosen })),
  };
}

/** Keeps the chosen device even when it has left the home: the user may have written about it already. */
export function withDevices({ device }: Choice, devices: QXDeviceModel[]): Choice {
  const renewed = devices.find(candidate => candidate.getDuid() === device?.getDuid());
  return { devices, device: renewed ?? device ?? devices[0] };
}
