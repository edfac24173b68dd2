import type { ComponentType } from 'react';
import { AppRegistry, I18nManager } from 'react-native';

/** Lets the phone app start a plug-in by its name. */
export function registerPlugin<Properties>(name: string, Root: ComponentType<Properties>): void {
  // Pages mirror themselves for languages from right to left. Were the phone to mirror them too, they'd stand as before.
  I18nManager.allowRTL(false);
  I18nManager.forceRTL(false);
  AppRegistry.registerComponent(name, () => Root);
}
