import { createContext, type ReactNode, useContext, useState } from 'react';
import { createStore, type StateCreator, type StoreApi, useStore } from 'zustand';

/**
 * Makes a provider component and the hook that reads the nearest one. Each mounted provider has a store of its own,
 * which starts from the seed in its props. A new seed starts a new store; rendering again with the same seed keeps it.
 */
export function providedStore<Props, Seed, State>(
  contextName: string,
  seedOf: (props: Props) => Seed,
  start: (seed: Seed) => StateCreator<State>,
) {
  const StoreContext = createContext<StoreApi<State> | undefined>(undefined);

  // biome-ignore-start lint/correctness/noComponentHookFactories: called once a store, when its module loads.
  function StoreProvider(props: Props & { children?: ReactNode }) {
    const seed = seedOf(props);
    const [held, setHeld] = useState(() => ({ seed, store: createStore(start(seed)) }));
    if (held.seed !== seed) setHeld({ seed, store: createStore(start(seed)) });
    return <StoreContext value={held.store}>{props.children}</StoreContext>;
  }

  function useProvidedStore<Selected>(selector: (state: State) => Selected): Selected {
    const store = useContext(StoreContext);
    if (!store) throw new Error(`Missing ${contextName}.Provider in the tree`);
    return useStore(store, selector);
  }
  // biome-ignore-end lint/correctness/noComponentHookFactories: see above

  return [StoreProvider, useProvidedStore] as const;
}
