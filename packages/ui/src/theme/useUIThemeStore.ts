import { providedStore } from '@norvane/sdk/src/common/providedStore';
import { darkTheme, lightTheme, type UITheme } from './UITheme';

interface UIThemeStore {
  theme: UITheme;
  changeThemeMode(isDark: boolean): void;
}

/** The kit's theme. Every `initialTheme` but "dark" means light. */
export const [UIThemeStoreProvider, useUIThemeStore] = providedStore<
  { initialTheme?: string },
  boolean,
  UIThemeStore
>(
  'ThemeStoreContext',
  ({ initialTheme }) => initialTheme === 'dark',
  startsDark => set => ({
    theme: startsDark ? darkTheme : lightTheme,
    changeThemeMode: isDark => set({ theme: isDark ? darkTheme : lightTheme }),
  }),
);
