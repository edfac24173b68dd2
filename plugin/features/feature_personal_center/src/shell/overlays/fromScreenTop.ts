import { isAndroid } from '@norvane/sdk/src/platform/platform';
import { StatusBar } from 'react-native';

/**
 * Where something stands in a window that covers the status bar, too: `measureInWindow` counts from below that bar on
 * Android.
 */
export const fromScreenTop = (y: number) => y + (isAndroid() ? (StatusBar.currentHeight ?? 0) : 0);
