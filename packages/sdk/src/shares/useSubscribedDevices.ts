import { useEffect } from 'react';
import { DeviceEventEmitter } from 'react-native';
import type { DeviceShareState } from './deviceShareState';

type ShareStore = { getState(): Pick<DeviceShareState, 'subscribeDevices' | 'unsubscribeDevices'> };

/**
 * Keeps a store of device shares up to date while a page is open. It subscribes again when shares have changed, when
 * `attempt` changes, and, for pages that pass `isOnline`, when the network is back.
 */
export function useSubscribedDevices(store: ShareStore, isOnline = true, attempt?: unknown): void {
  // biome-ignore lint/correctness/useExhaustiveDependencies: another attempt begins anew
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
  }, [store, isOnline, attempt]);
}
