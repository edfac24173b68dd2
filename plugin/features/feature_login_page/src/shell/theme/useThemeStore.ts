import { useDarkModeStore } from '@norvane/sdk/src/common/DarkModeStore';
import { darkTheme, type LoginTheme, lightTheme } from './LoginTheme';

const light = { theme: lightTheme };
const dark = { theme: darkTheme };

/** The look of the sign-in pages, which follows the plug-in's dark mode. */
export const useThemeStore = <Selected>(selector: (store: { theme: LoginTheme }) => Selected): Selected =>
  useDarkModeStore(({ isDarkMode }) => selector(isDarkMode ? dark : light));
