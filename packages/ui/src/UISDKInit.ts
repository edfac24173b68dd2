import { CommonSDKInit } from '@norvane/sdk/src/common/CommonSDKInit';
import { useTheme } from '@norvane/sdk/src/common/useTheme';
import { useSubscriptionQXSafeAreaInsets } from './theme/useSubscriptionQXSafeAreaInsets';
import { useUIThemeStore } from './theme/useUIThemeStore';

/**
 * A hook for the root of a plug-in that uses this kit. It keeps appearance, insets and language in step with the phone
 * app.
 */
export function UISDKInit(): void {
  useTheme(useUIThemeStore(store => store.changeThemeMode));
  useSubscriptionQXSafeAreaInsets();
  CommonSDKInit();
}
