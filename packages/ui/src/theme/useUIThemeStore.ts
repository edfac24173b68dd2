import { themeStore } from '@norvane/sdk/src/common/themeStore';
import { darkTheme, lightTheme } from './UITheme';

export const [UIThemeStoreProvider, useUIThemeStore] = themeStore(lightTheme, darkTheme);
