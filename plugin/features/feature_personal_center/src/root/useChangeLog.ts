import { useNetworkState } from '@norvane/sdk/src/common/useNetworkState';
import { QXLog } from '@norvane/sdk/src/log/QXLog';
import { isRTLLanguage } from '@norvane/sdk/src/strings/isRTLLanguage';
import { useLanguageStore } from '@norvane/sdk/src/strings/useLanguageStore';
import type { NetInfoState } from '@react-native-community/netinfo';
import { useEffect } from 'react';
import { ThemeStore } from '../shell/theme/ThemeStore';

/** Tells the phone's log of each change of colours, language and network: support looks for these first. */
export function useChangeLog(): void {
  useEffect(() => {
    const colors = ThemeStore.subscribe(({ theme }, before) => {
      if (theme !== before.theme) QXLog.log('handleColorThemeChange', theme.isDarkMode ? 'dark' : 'light');
    });
    const language = useLanguageStore.subscribe((store, before) => {
      if (store.language !== before.language)
        QXLog.log('Language in js:', store.language, isRTLLanguage(store));
    });
    QXLog.log('QXNetworkUtil->constructor');
    return () => {
      colors();
      language();
    };
  }, []);
  useNetworkState(logNetwork);
}

let lastLogged = '';

/** Each page that follows the network has the platform tell its state again. Only changes are logged. */
function logNetwork({ type, isConnected, isInternetReachable }: NetInfoState): void {
  // The rest of a state tells where the user is: the name and the addresses of the network.
  const state = QXLog.format({ type, isConnected, isInternetReachable });
  if (state !== lastLogged) QXLog.log('QXNetworkUtil->state', state);
  lastLogged = state;
}
