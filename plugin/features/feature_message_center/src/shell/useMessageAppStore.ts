import { create } from 'zustand';

interface MessageAppStore {
  /** True until the phone reports something else. */
  networkStatus: { isConnected: boolean };
  setNetworkStatus(networkStatus: MessageAppStore['networkStatus']): void;
}

export const useMessageAppStore = create<MessageAppStore>()(set => ({
  networkStatus: { isConnected: true },
  setNetworkStatus: networkStatus => set({ networkStatus }),
}));

export const useIsConnected = (): boolean => useMessageAppStore(store => store.networkStatus.isConnected);
