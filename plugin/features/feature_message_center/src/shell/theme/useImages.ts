import { useDarkModeStore } from '@norvane/sdk/src/common/DarkModeStore';
import * as darkImages from './darkImages';
import * as lightImages from './lightImages';

/** The message center's own pictures, in the light or the dark version. */
export const useImages = () =>
  useDarkModeStore(({ isDarkMode }): typeof lightImages => (isDarkMode ? darkImages : lightImages));
