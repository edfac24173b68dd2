import { useState } from 'react';
import { type StoreApi, useStore } from 'zustand';

/**
 * The state of a store, once it is set after this component was mounted. For what the plug-in's root draws over the
 * pages: a phone app can close the plug-in and keep the program, and what was said before must not show at the next
 * start.
 */
export function useSetSinceMount<State>(store: StoreApi<State>): State | undefined {
  const [former] = useState(() => store.getState());
  const state = useStore(store);
  return state === former ? undefined : state;
}
