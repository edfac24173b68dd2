import { useNetworkState } from '@norvane/sdk/src/common/useNetworkState';
import { UISDKInit } from '@norvane/ui/src/UISDKInit';
import type { NetInfoState } from '@react-native-community/netinfo';
import { useMessageAppStore } from '../shell/useMessageAppStore';

/** Keeps the message center in step with the phone while it is open. */
export function useAppInit(): void {
  UISDKInit();
  useNetworkState(followNetwork);
}

/** Android calls the network unknown until it has looked, and then not connected: that says nothing yet. */
export function followNetwork({ type, isConnected }: Pick<NetInfoState, 'type' | 'isConnected'>): void {
  if (type === 'unknown') return;
  useMessageAppStore.getState().setNetworkStatus({ isConnected: isConnected ?? false });
}
