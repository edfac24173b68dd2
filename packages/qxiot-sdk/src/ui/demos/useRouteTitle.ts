import { useEffect, useEffectEvent } from 'react';
import type { DemoNavigation } from './DemoNavigation';

/** Uses the route's name as the title of a page that has no bar of its own. */
export function useRouteTitle(navigation: DemoNavigation): void {
  const setTitle = useEffectEvent(() => navigation.setParams({ title: navigation.state.routeName }));
  useEffect(() => setTitle(), []);
}
