import type { HomeTitleLook } from '@norvane/ui/src/page/HomeTitle';
import { textStyle } from '@norvane/ui/src/theme/textStyle';
import { useWindowDimensions } from 'react-native';

/** Below this height, a large title leaves no room for a field above the keyboard. */
const shortScreen = 640;

const small = { homeTitleStyle: textStyle.headline3Bold, homeTitleContainerStyle: { marginBottom: 8 } };
const large = {};

/** How the title looks on the pages that lead through a form, so that it stays the same from one to the next. */
export function useFormTitle(): Pick<HomeTitleLook, 'homeTitleStyle' | 'homeTitleContainerStyle'> {
  return useWindowDimensions().height < shortScreen ? small : large;
}
