import { useEffect, useRef } from 'react';
import type { ViewProps } from 'react-native';
import { isAndroid } from '../platform/platform';
import { announce } from './announce';

// Without `collapsable`, React Native would remove a view that has nothing else to do.
const region: ViewProps = isAndroid() ? { accessibilityLiveRegion: 'polite', collapsable: false } : {};

/**
 * Makes screen readers announce an error when it appears. The returned properties are for the view around the error:
 * Android announces what changes in it, but not what is there from the beginning. All else is announced here.
 */
export function useSpokenError(error: string | undefined): ViewProps {
  const isRegionThere = useRef(false);
  useEffect(() => {
    const speaksByItself = isAndroid() && isRegionThere.current;
    isRegionThere.current = true;
    if (error && !speaksByItself) announce(error);
  }, [error]);
  return region;
}
