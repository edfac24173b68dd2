import type { ComponentType } from 'react';
import { AppRegistry, I18nManager } from 'react-native';

/**
 * Lets the phone app start a plug-in by its name. At each start it first asks for what its first page depends on: the
 * phone looks that up while the page is drawn.
 */
export function registerPlugin<Properties>(
  name: string,
  Root: ComponentType<Properties>,
  ask?: () => void,
): void {
  // Pages mirror themselves for languages from right to left. Were the phone to mirror them too, they'd stand as before.
  I18nManager.allowRTL(false);
  I18nManager.forceRTL(false);
  AppRegistry.registerComponent(name, () => {
    ask?.();
    return Root;
  });
}
