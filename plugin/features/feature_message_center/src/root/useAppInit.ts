import { useNetworkState } from '@norvane/sdk/src/common/useNetworkState';
import { UISDKInit } from '@norvane/ui/src/UISDKInit';
import type { NetInfoState } from '@react-native-community/netinfo';
import { useIsConnected } from '../shell/useIsConnected';

/** Keeps the message center up to date with the phone's appearance, language and network. */
export function useAppInit(): void {
  UISDKInit();
  useNetworkState(followNetwork);
}

/**
 * Android reports the type "unknown" until it has checked the network. It also reports "not connected" then, which may
 * be wrong.
 */
export function followNetwork({ type, isConnected }: Pick<NetInfoState, 'type' | 'isConnected'>): void {
  if (type === 'unknown') return;
  useIsConnected.setState(isConnected ?? false);
}
