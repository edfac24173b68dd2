import { QXPluginDarkMode } from '@norvane/sdk/src/host/QXPluginDarkMode';
import { type EmitterSubscription, NativeEventEmitter } from 'react-native';

type Handler = (change: { colorScheme: string }) => void;

let latest: EmitterSubscription | undefined;

/** The colour scheme at the start of the plug-in, and its changes. Only the latest listener can be removed. */
export const Themer = {
  theme: QXPluginDarkMode?.colorScheme || 'light',
  addThemeChangeListener(handler: Handler): void {
    if (!QXPluginDarkMode) return;
    latest = new NativeEventEmitter(QXPluginDarkMode).addListener('themeDidChange', change =>
      handler(change),
    );
  },
  removeThemeChangeListener: (_handler?: Handler) => latest?.remove(),
};
