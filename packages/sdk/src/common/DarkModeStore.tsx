import type { ReactNode } from 'react';
import { providedStore } from './providedStore';

interface DarkModeStore {
  isDarkMode: boolean;
  setIsDarkMode(value: boolean): void;
}

const [StoreProvider, useStore] = providedStore<boolean, DarkModeStore>(
  'DarkModeStoreContext',
  isDarkMode => set => ({
    isDarkMode,
    setIsDarkMode(value) {
      console.debug('DarkModeStore  setIsDarkMode', value);
      set({ isDarkMode: value });
    },
  }),
);

export const useDarkModeStore = useStore;

/** Starts from `initialDarkMode`, and anew when that changes. */
export function DarkModeStoreProvider(props: { initialDarkMode: boolean; children?: ReactNode }) {
  return <StoreProvider seed={props.initialDarkMode}>{props.children}</StoreProvider>;
}
