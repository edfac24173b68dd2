import type { StateCreator } from 'zustand';

export interface ThemeStore<Theme> {
  theme: Theme;
  changeThemeMode(isDark: boolean): void;
}

/** The state of a store that holds one of two fixed looks: for `providedStore`, whose seed is whether it starts dark. */
export const themeStore =
  <Theme>(light: Theme, dark: Theme) =>
  (startsDark: boolean): StateCreator<ThemeStore<Theme>> =>
  set => ({
    theme: startsDark ? dark : light,
    changeThemeMode: isDark => set({ theme: isDark ? dark : light }),
  });
