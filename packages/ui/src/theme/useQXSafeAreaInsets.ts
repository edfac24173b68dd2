import { getPlatform, type PlatformName } from '@norvane/sdk/src/platform/platform';
import { Dimensions } from 'react-native';
import { type EdgeInsets, useSafeAreaInsets } from 'react-native-safe-area-context';
import { modalSize } from './modalSize';
import { useQXSafeAreaStore } from './useQXSafeAreaStore';
import { measuresInsets } from './useSubscriptionQXSafeAreaInsets';

/** The height of the area at the bottom where a swipe leaves the app. */
const swipeStrip = 34;

/** The insets that a page's content has to keep free. If the host measures them, its values are used. */
export function useQXSafeAreaInsets(): EdgeInsets {
  const insets = useSafeAreaInsets();
  const measured = useQXSafeAreaStore();
  return measuresInsets() ? { ...insets, ...measured } : { ...insets, bottom: bottom(getPlatform(), insets) };
}

export function bottom(
  platform: PlatformName,
  insets: EdgeInsets,
  modalHeight = modalSize().height,
  windowHeight = Dimensions.get('window').height,
): number {
  switch (platform) {
    case 'android':
      return Math.max(modalHeight - windowHeight - insets.top, insets.bottom, swipeStrip);
    case 'harmony':
      return insets.bottom > 0 ? insets.bottom : swipeStrip;
    case 'ios':
      return Math.min(insets.bottom, swipeStrip);
    default:
      return insets.bottom;
  }
}
