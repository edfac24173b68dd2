import { createContext, type ReactNode, useCallback, useContext, useLayoutEffect, useState } from 'react';
import { View } from 'react-native';

type Close = () => void;

const CoverContext = createContext<() => Close | undefined>(() => undefined);

/**
 * Draws a page below its bar. An overlay that the page draws lies over the bar, too, but on an iPhone a view only hides
 * its siblings from screen readers. So the bar hides itself while such an overlay is open.
 */
export function PageBelowBar({ bar, children }: { bar: ReactNode; children: ReactNode }) {
  const [overlays, setOverlays] = useState(0);
  const cover = useCallback(() => {
    setOverlays(count => count + 1);
    return () => setOverlays(count => count - 1);
  }, []);
  return (
    <>
      <View collapsable={false} aria-hidden={overlays > 0}>
        {bar}
      </View>
      <CoverContext value={cover}>{children}</CoverContext>
    </>
  );
}

/** For overlays: hides the bar of the page while this is mounted and `isOverPage` is true. */
export function useCoveredBar(isOverPage: boolean): void {
  const cover = useContext(CoverContext);
  useLayoutEffect(() => (isOverPage ? cover() : undefined), [isOverPage, cover]);
}
