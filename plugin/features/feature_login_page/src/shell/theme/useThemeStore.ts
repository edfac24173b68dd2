import { themeStore } from '@norvane/sdk/src/common/themeStore';
import { darkTheme, lightTheme } from './LoginTheme';

export const [ThemeStoreProvider, useThemeStore] = themeStore(lightTheme, darkTheme);
