import { useEffect } from 'react';
import { AccessibilityInfo, type ViewProps } from 'react-native';
import { isAndroid, isIOS } from '../platform/platform';

// React Native leaves a view out that seems to do nothing.
const region: ViewProps = isAndroid() ? { accessibilityLiveRegion: 'polite', collapsable: false } : {};

/**
 * Has an error spoken as it appears. Android speaks what changes in a view that takes the answered properties and was
 * there before; the other systems know no such views, and are told.
 */
export function useSpokenError(error: string | undefined): ViewProps {
  useEffect(() => {
    if (!error || isAndroid()) return;
    // An iPhone would drop it for what it reads meanwhile, such as the button that was pressed.
    if (isIOS()) AccessibilityInfo.announceForAccessibilityWithOptions(error, { queue: true });
    else AccessibilityInfo.announceForAccessibility(error);
  }, [error]);
  return region;
}
