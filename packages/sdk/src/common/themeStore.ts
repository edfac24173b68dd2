import { providedStore } from './providedStore';

interface ThemeStore<Theme> {
  theme: Theme;
  changeThemeMode(isDark: boolean): void;
}

/**
 * Makes the provider of a light or a dark theme, and the hook that reads it. Every `initialTheme` but "dark" means
 * light.
 */
export const themeStore = <Theme>(light: Theme, dark: Theme) =>
  providedStore<{ initialTheme?: string }, boolean, ThemeStore<Theme>>(
    'ThemeStoreContext',
    ({ initialTheme }) => initialTheme === 'dark',
    startsDark => set => ({
      theme: startsDark ? dark : light,
      changeThemeMode: isDark => set({ theme: isDark ? dark : light }),
    }),
  );
