import { useReturn } from '@norvane/sdk/src/common/useReturn';
import { deviceShareStore } from '@norvane/sdk/src/composition/personalCenterShareStore';
import { useSubscribedDevices } from '@norvane/sdk/src/shares/useSubscribedDevices';
import { useEffect } from 'react';
import { useStore } from 'zustand';
import { useIsOffline } from '../../shell/useIsOffline';
import { followOffers } from './followOffers';

const { refreshDevices, claerStore } = deviceShareStore.getState();

/** The user's devices and those shared with them, as long as the page is open. */
export function useShareList() {
  useEffect(() => {
    followOffers();
  }, []);
  useSubscribedDevices(deviceShareStore);
  useReturn(refreshDevices);
  useEffect(() => forget, []);
  const { devices, loading, hasFailed } = useStore(deviceShareStore);
  const isOffline = useIsOffline(loading);
  return { devices, isLoading: loading, hasFailed: hasFailed || isOffline };
}

/** Empties the list, so that the next visit starts like the first. */
function forget(): void {
  claerStore();
  deviceShareStore.setState({ loading: true });
}
