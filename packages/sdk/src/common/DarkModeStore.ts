import { providedStore } from './providedStore';

interface DarkModeStore {
  isDarkMode: boolean;
  setIsDarkMode(value: boolean): void;
}

export const [DarkModeStoreProvider, useDarkModeStore] = providedStore<
  { initialDarkMode: boolean },
  boolean,
  DarkModeStore
>(
  'DarkModeStoreContext',
  ({ initialDarkMode }) => initialDarkMode,
  isDarkMode => set => ({
    isDarkMode,
    setIsDarkMode(value) {
      console.debug('DarkModeStore  setIsDarkMode', value);
      set({ isDarkMode: value });
    },
  }),
);
