import { useEffect, useEffectEvent } from 'react';
import type { DemoNavigation } from './DemoNavigation';

/** Once shown, a page without a bar of its own is called after its route. */
export function useRouteTitle(navigation: DemoNavigation): void {
  const setTitle = useEffectEvent(() => navigation.setParams({ title: navigation.state.routeName }));
  useEffect(() => setTitle(), []);
}
