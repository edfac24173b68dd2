import { Platform } from 'react-native';

export type PlatformName = 'ios' | 'android' | 'harmony' | 'other';

const known: Record<string, PlatformName> = {
  ios: 'ios',
  android: 'android',
  windows: 'other',
  macos: 'other',
  web: 'other',
};

/** Every system that React Native doesn't know by name is taken for HarmonyOS. */
export function getPlatform(): PlatformName {
  return known[Platform.OS] ?? 'harmony';
}

export const isAndroid = () => getPlatform() === 'android';
export const isIOS = () => getPlatform() === 'ios';
export const isHarmony = () => getPlatform() === 'harmony';

/** On Android, this is the API level: 33 for Android 13. */
export const getSystemVersion = () => Number(Platform.Version);
