import { QXPluginDarkMode } from '@norvane/sdk/src/host/QXPluginDarkMode';
import { type EmitterSubscription, NativeEventEmitter } from 'react-native';

let latest: EmitterSubscription | undefined;

/** The colour scheme at the start of the plug-in, and its changes. Only the latest listener can be removed. */
export const Themer = {
  theme: QXPluginDarkMode?.colorScheme || 'light',
  addThemeChangeListener(handler: (change: { colorScheme: string }) => void): void {
    if (!QXPluginDarkMode) return;
    latest = new NativeEventEmitter(QXPluginDarkMode).addListener('themeDidChange', change =>
      handler(change),
    );
  },
  removeThemeChangeListener: () => latest?.remove(),
};
