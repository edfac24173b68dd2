import { useReturn } from '@norvane/sdk/src/common/useReturn';
import { full } from '@norvane/sdk/src/composition/editions/full';
import { getDeviceService } from '@norvane/sdk/src/composition/getDeviceService';
import { getProductService } from '@norvane/sdk/src/composition/getProductService';
import { followHome } from '@norvane/sdk/src/devices/followHome';
import { joinDevices } from '@norvane/sdk/src/devices/joinDevices';
import type { QXDeviceModel } from '@norvane/sdk/src/devices/QXDeviceModel';
import { useLayoutEffect, useState } from 'react';
import { refreshDevices } from './refreshDevices';

interface Devices {
  devices: QXDeviceModel[];
  loading: boolean;
  /** The phone app can't tell which devices there are. */
  hasFailed: boolean;
}

/** All of the user's devices, followed while a page asks. Without the catalogue, they still have their names. */
export function useDevices(): Devices {
  const [devices, setDevices] = useState<Devices>({ devices: [], loading: true, hasFailed: false });
  // Devices that are known already show at once.
  useLayoutEffect(() => {
    const following = followHome(getProductService(full), getDeviceService(full)).subscribe(
      ({ home, products, devices, iotProducts }) =>
        setDevices({
          devices: joinDevices(products ?? [], devices, iotProducts).allDevices,
          loading: home === 'loading',
          hasFailed: home === 'unknown',
        }),
    );
    return () => following.unsubscribe();
  }, []);
  useReturn(refreshDevices);
  return devices;
}
