import type { LocalizedCountry } from '@norvane/sdk/src/region/LocalizedCountry';
import { type NetInfoState, NetInfoStateType } from '@react-native-community/netinfo';
import { create } from 'zustand';
import { localizationStrings } from '../strings/localizationStrings';

interface LoginAppState {
  /** Start-up is over, well or badly: the first page may draw. */
  initialized: boolean;
  networkStatus: NetInfoState;
  /** The country that the user signs in for. */
  region?: LocalizedCountry;
  /** Of the interface; none until the host has told. */
  language?: string;
  setNetworkStatus(networkStatus: NetInfoState): void;
  setCountry(region: LocalizedCountry): void;
  setLanguage(language: string): void;
  setInitialized(initialized: boolean): void;
}

const unknownNetwork: NetInfoState = {
  type: NetInfoStateType.unknown,
  isConnected: null,
  isInternetReachable: null,
  details: null,
  isWifiEnabled: false,
};

export const useLoginAppStore = create<LoginAppState>()(set => ({
  initialized: false,
  networkStatus: unknownNetwork,
  setNetworkStatus: networkStatus => set({ networkStatus }),
  setCountry: region => set({ region }),
  setLanguage(language) {
    // Whoever redraws on the store's change already reads the new texts.
    localizationStrings.setLanguage(language);
    set({ language });
  },
  setInitialized: initialized => set({ initialized }),
}));
