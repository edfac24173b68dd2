import { providedStore } from './providedStore';

interface ThemeStore<Theme> {
  theme: Theme;
  changeThemeMode(isDark: boolean): void;
}

/** The provider of one of two fixed looks, and the hook that reads it. Every `initialTheme` but "dark" is light. */
export const themeStore = <Theme>(light: Theme, dark: Theme) =>
  providedStore<{ initialTheme?: string }, boolean, ThemeStore<Theme>>(
    'ThemeStoreContext',
    ({ initialTheme }) => initialTheme === 'dark',
    startsDark => set => ({
      theme: startsDark ? dark : light,
      changeThemeMode: isDark => set({ theme: isDark ? dark : light }),
    }),
  );
