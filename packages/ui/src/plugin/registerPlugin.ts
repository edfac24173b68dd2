import { isIOS } from '@norvane/sdk/src/platform/platform';
import type { ComponentType } from 'react';
import { AppRegistry, I18nManager, UIManager } from 'react-native';

/**
 * Registers a plug-in, so that the phone app can start it by its name. `ask` runs at each start before anything is
 * rendered. Use it to request what the first page needs, so that the phone can look that up meanwhile.
 */
export function registerPlugin<Properties>(
  name: string,
  Root: ComponentType<Properties>,
  ask?: () => void,
): void {
  // Pages mirror themselves for right-to-left languages. If the phone mirrored them too, they would be back as before.
  I18nManager.allowRTL(false);
  I18nManager.forceRTL(false);
  // An iPhone looks for a library's view only once for all plug-ins, through the one that started last. If that had
  // closed by the time of the first web page, all web pages would be red boxes until the phone app is restarted.
  if (isIOS()) UIManager.hasViewManagerConfig('RNCWebView');
  AppRegistry.registerComponent(name, () => {
    ask?.();
    return Root;
  });
}
