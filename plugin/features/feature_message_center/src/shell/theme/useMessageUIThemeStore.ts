import { useDarkModeStore } from '@norvane/sdk/src/common/DarkModeStore';
import * as darkImages from './darkImages';
import * as lightImages from './lightImages';

interface MessageTheme {
  images: typeof lightImages;
}

const light: { theme: MessageTheme } = { theme: { images: lightImages } };
const dark: { theme: MessageTheme } = { theme: { images: darkImages } };

/** What the message center draws beside the kit's own. It follows the plug-in's dark mode. */
export const useMessageUIThemeStore = <Selected>(
  selector: (store: { theme: MessageTheme }) => Selected,
): Selected => useDarkModeStore(({ isDarkMode }) => selector(isDarkMode ? dark : light));
