import NetInfo, { type NetInfoState } from '@react-native-community/netinfo';
import { useEffect } from 'react';

/** Reports whether the phone is online, now and after each change. */
export function useNetworkState(callback: (state: NetInfoState) => void): void {
  useEffect(() => NetInfo.addEventListener(callback), [callback]);
}
