import { useState } from 'react';
import { type StoreApi, useStore } from 'zustand';

/**
 * The state of a store, or undefined if it hasn't changed since this component was mounted. For what the plug-in's root
 * draws over the pages: a phone app can close the plug-in and keep the program, and then the next start must not show
 * an old message.
 */
export function useSetSinceMount<State>(store: StoreApi<State>): State | undefined {
  const [former] = useState(() => store.getState());
  const state = useStore(store);
  return state === former ? undefined : state;
}
