import { isAndroid } from '@norvane/sdk/src/platform/platform';
import { useContext } from 'react';
import { useWindowDimensions } from 'react-native';
import { SafeAreaFrameContext } from 'react-native-safe-area-context';

/**
 * The part of the keyboard's height that pages needn't leave free, since they end above it already. Up to Android 14, most
 * phone apps make their window smaller for the keyboard. `useWindowDimensions` doesn't tell that.
 */
export function useTakenHeight(keyboardHeight: number): number {
  const { height } = useWindowDimensions();
  const frame = useContext(SafeAreaFrameContext);
  if (!isAndroid() || !frame) return 0;
  // The window's height can also lack bars.
  return frame.y + frame.height < height - keyboardHeight / 2 ? keyboardHeight : 0;
}
