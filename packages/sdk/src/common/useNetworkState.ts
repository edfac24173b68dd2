import NetInfo, { type NetInfoState } from '@react-native-community/netinfo';
import { useEffect } from 'react';
import { config } from '../config';

// iPhones don't tell whether they reach the internet, so the library asks a server every minute. By default, that is one
// of Google, which can't be reached everywhere. `shouldFetchWiFiSSID` must not stand here: whatever its value, iPhones
// then read the Wi-Fi's name.
NetInfo.configure({
  reachabilityUrl: `${config.fileServer}/avatar.png`,
  reachabilityTest: async () => true,
});
// Until the library knows the network, it asks that server anew for each page and row that begins to listen.
NetInfo.fetch();

/** Reports whether the phone is online, now and after each change. */
export function useNetworkState(callback: (state: NetInfoState) => void): void {
  useEffect(() => NetInfo.addEventListener(callback), [callback]);
}
