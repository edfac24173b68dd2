import { useNetworkReturn } from '@norvane/sdk/src/common/useNetworkReturn';
import { full } from '@norvane/sdk/src/composition/editions/full';
import { getDeviceUseCase } from '@norvane/sdk/src/composition/getDeviceUseCase';
import type { QXDeviceModel } from '@norvane/sdk/src/devices/QXDeviceModel';
import { QXLog } from '@norvane/sdk/src/log/QXLog';
import { sessionEndObservable } from '@norvane/sdk/src/session/signedInUser';
import { useEffect } from 'react';
import { create } from 'zustand';
import { refreshDevices } from './refreshDevices';

interface DevicesState {
  devices: QXDeviceModel[];
  /** The page that was opened last hasn't got a list yet. */
  loading: boolean;
}

const useDevicesStore = create<DevicesState>()(() => ({ devices: [], loading: true }));

sessionEndObservable.subscribe(() => useDevicesStore.setState({ devices: [] }));

function subscribeDevices() {
  useDevicesStore.setState({ loading: true });
  return getDeviceUseCase(full)
    .getDeviceListObservable()
    .subscribe({
      next: ({ allDevices }) => useDevicesStore.setState({ devices: allDevices, loading: false }),
      error(error) {
        QXLog.error('设备订阅失败:', error);
        useDevicesStore.setState({ loading: false });
      },
    });
}

/** All of the user's devices, followed while a page asks. A page that opens starts with those of the last one. */
export function useDevices(): DevicesState {
  useEffect(() => {
    const devices = subscribeDevices();
    return () => devices.unsubscribe();
  }, []);
  useNetworkReturn(refreshDevices);
  return useDevicesStore();
}
