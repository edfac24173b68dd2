import { isAndroid, isIOS } from '@norvane/sdk/src/platform/platform';
import type { NavigationContainerRefWithCurrent } from '@react-navigation/native';
import { useEffect } from 'react';
import { BackHandler } from 'react-native';
import { type LoginRoutes, PageName } from '../shell/PageName';

/** Back closes the page on top, and on the first page the plug-in. Nothing else handles the key. */
export function useBackKey(navigation: NavigationContainerRefWithCurrent<LoginRoutes>): void {
  useEffect(() => {
    if (!isAndroid() && !isIOS()) return;
    const key = BackHandler.addEventListener('hardwareBackPress', () => {
      const isInside = navigation.isReady() && navigation.getCurrentRoute()?.name !== PageName.Login;
      if (isInside) navigation.goBack();
      else BackHandler.exitApp();
      return true;
    });
    return () => key.remove();
  }, [navigation]);
}
