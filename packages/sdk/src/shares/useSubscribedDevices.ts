import { useEffect } from 'react';
import { DeviceEventEmitter } from 'react-native';
import type { DeviceShareState } from './deviceShareState';

type ShareStore = { getState(): Pick<DeviceShareState, 'subscribeDevices' | 'unsubscribeDevices'> };

/**
 * Lets a store follow the device shares while a page is open, anew each time that a plug-in tells of a change, and when
 * the network comes back to a page that knows of it.
 */
export function useSubscribedDevices(store: ShareStore, isOnline = true): void {
  useEffect(() => {
    if (!isOnline) return undefined;
    const { subscribeDevices, unsubscribeDevices } = store.getState();
    let subscription = subscribeDevices();
    const change = DeviceEventEmitter.addListener('QXDeviceShareUpdateDataListEvent', () => {
      unsubscribeDevices(subscription);
      subscription = subscribeDevices();
    });
    return () => {
      change.remove();
      unsubscribeDevices(subscription);
    };
  }, [store, isOnline]);
}
