import { Platform } from 'react-native';

export type PlatformName = 'ios' | 'android' | 'harmony' | 'other';

const known: Record<string, PlatformName> = {
  ios: 'ios',
  android: 'android',
  windows: 'other',
  macos: 'other',
  web: 'other',
};

/** HarmonyOS is recognised as none of the systems that React Native itself names. */
export function getPlatform(): PlatformName {
  return known[Platform.OS] ?? 'harmony';
}

export const isAndroid = () => getPlatform() === 'android';
export const isIOS = () => getPlatform() === 'ios';
export const isHarmony = () => getPlatform() === 'harmony';

/** Of Android its API level: 33 is Android 13. */
export const getSystemVersion = () => Number(Platform.Version);
