import { useDarkModeStore } from '@norvane/sdk/src/common/DarkModeStore';
import * as darkImages from './darkImages';
import * as lightImages from './lightImages';

interface MessageTheme {
  images: typeof lightImages;
}

const light: { theme: MessageTheme } = { theme: { images: lightImages } };
const dark: { theme: MessageTheme } = { theme: { images: darkImages } };

/** The message center's own pictures, in the light or the dark version. */
export const useMessageUIThemeStore = <Selected>(
  selector: (store: { theme: MessageTheme }) => Selected,
): Selected => useDarkModeStore(({ isDarkMode }) => selector(isDarkMode ? dark : light));
