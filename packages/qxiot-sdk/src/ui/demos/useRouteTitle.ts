import { useEffect, useEffectEvent } from 'react';
import type { DemoNavigation } from './DemoNavigation';

/** Uses the route's name as the title of a page that has no bar of its own. */
export function useRouteTitle(navigation: DemoNavigation): void {
  const setTitle = useEffectEvent(() => navigation.setParams({ title: navigation.state.routeName }));
  useEffect(() => {
    // React would take what the app's navigator returns for a function to call at the end.
    setTitle();
  }, []);
}
