import { useEffect, useRef } from 'react';
import { AccessibilityInfo, type ViewProps } from 'react-native';
import { isAndroid, isIOS } from '../platform/platform';

// React Native leaves a view out that seems to do nothing.
const region: ViewProps = isAndroid() ? { accessibilityLiveRegion: 'polite', collapsable: false } : {};

/**
 * Has an error spoken as it appears. Android speaks by itself what changes in a view that takes the answered
 * properties, but not what comes together with it. The other systems know no such views. They are told.
 */
export function useSpokenError(error: string | undefined): ViewProps {
  const isRegionThere = useRef(false);
  useEffect(() => {
    const speaksByItself = isAndroid() && isRegionThere.current;
    isRegionThere.current = true;
    if (!error || speaksByItself) return;
    // An iPhone would drop it for what it reads meanwhile, such as the button that was pressed.
    if (isIOS()) AccessibilityInfo.announceForAccessibilityWithOptions(error, { queue: true });
    else AccessibilityInfo.announceForAccessibility(error);
  }, [error]);
  return region;
}
