import type { ColorModel } from '@norvane/sdk/src/host/QXPluginDarkMode';
import { Appearance } from 'react-native';
import { createStore, useStore } from 'zustand';
import { type AppTheme, darkTheme, lightTheme } from './AppTheme';

/** How the phone app's home page lays out devices: 0 is one large card each, 1 several small ones. */
export type CardStyle = 0 | 1;

interface ThemeState {
  theme: AppTheme;
  /** What the user chose: "default" follows the phone. */
  colorMode: ColorModel;
  cardStyle: CardStyle;
  initialize(colorMode: ColorModel): void;
  setTheme(isDark: boolean): void;
  /**
   * Only a mode with a look of its own changes the theme: for "default" the phone decides. The phone app can name one
   * that isn't known here, which changes nothing.
   */
  setColorAction(mode: ColorModel): void;
}

/** The appearance of the personal center. The providers of its root follow it. */
export const ThemeStore = createStore<ThemeState>()((set, get) => ({
  theme: lightTheme,
  colorMode: 'default',
  cardStyle: 0,
  initialize(colorMode) {
    get().setTheme(Appearance.getColorScheme() === 'dark');
    get().setColorAction(colorMode);
  },
  setTheme: isDark => set({ theme: isDark ? darkTheme : lightTheme }),
  setColorAction(colorMode) {
    if (colorMode === 'default') set({ colorMode });
    if (colorMode === 'light') set({ colorMode, theme: lightTheme });
    if (colorMode === 'dark') set({ colorMode, theme: darkTheme });
  },
}));

export const useColors = () => useStore(ThemeStore, store => store.theme.Colors);
export const useImages = () => useStore(ThemeStore, store => store.theme.Images);
export const useIsDark = () => useStore(ThemeStore, store => store.theme.isDarkMode);
export const useColorMode = () => useStore(ThemeStore, store => store.colorMode);
export const useCardStyle = () => useStore(ThemeStore, store => store.cardStyle);
