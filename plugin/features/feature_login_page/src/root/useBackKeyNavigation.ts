import { isAndroid, isIOS } from '@norvane/sdk/src/platform/platform';
import { goBackOrLeave } from '@norvane/ui/src/plugin/goBackOrLeave';
import type { NavigationContainerRefWithCurrent } from '@react-navigation/native';
import { useEffect } from 'react';
import { BackHandler } from 'react-native';
import type { LoginRoutes } from '../shell/PageName';

/** The back key closes the page on top, and on the first page the plug-in. Nothing else handles this key. */
export function useBackKeyNavigation(navigation: NavigationContainerRefWithCurrent<LoginRoutes>): void {
  useEffect(() => {
    if (!isAndroid() && !isIOS()) return;
    const key = BackHandler.addEventListener('hardwareBackPress', () => {
      goBackOrLeave(navigation, BackHandler.exitApp);
      return true;
    });
    return () => key.remove();
  }, [navigation]);
}
