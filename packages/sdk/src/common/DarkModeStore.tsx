import { createContext, type ReactNode, useContext, useLayoutEffect, useRef, useState } from 'react';
import { createStore, type StoreApi, useStore } from 'zustand';

interface DarkModeStore {
  isDarkMode: boolean;
  setIsDarkMode(value: boolean): void;
}

const DarkModeStoreContext = createContext<StoreApi<DarkModeStore> | undefined>(undefined);

const createDarkModeStore = (isDarkMode: boolean) =>
  createStore<DarkModeStore>(set => ({
    isDarkMode,
    setIsDarkMode(value) {
      console.debug('DarkModeStore  setIsDarkMode', value);
      set({ isDarkMode: value });
    },
  }));

/** Holds one store for as long as it is mounted, which starts anew from `initialDarkMode` when that changes. */
export function DarkModeStoreProvider(props: { initialDarkMode: boolean; children?: ReactNode }) {
  const { initialDarkMode, children } = props;
  const [store] = useState(() => createDarkModeStore(initialDarkMode));
  const seed = useRef(initialDarkMode);
  useLayoutEffect(() => {
    if (seed.current === initialDarkMode) return;
    seed.current = initialDarkMode;
    store.setState({ isDarkMode: initialDarkMode });
  }, [store, initialDarkMode]);
  return <DarkModeStoreContext value={store}>{children}</DarkModeStoreContext>;
}

export function useDarkModeStore<Selected>(selector: (store: DarkModeStore) => Selected): Selected {
  const store = useContext(DarkModeStoreContext);
  if (!store) throw new Error('Missing DarkModeStoreContext.Provider in the tree');
  return useStore(store, selector);
}
