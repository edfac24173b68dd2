import type { CollapsibleHeaderContainerProps } from '@norvane/ui/src/page/CollapsibleHeaderContainer';
import { textStyle } from '@norvane/ui/src/theme/textStyle';
import { useWindowDimensions } from 'react-native';

/** On low screens, smaller titles leave room for a field above the keyboard. `upTo` is the height of the screen. */
const looks = [
  { upTo: 600, look: { titleInBar: true } },
  {
    upTo: 660,
    look: { homeTitleStyle: textStyle.headline3Bold, homeTitleContainerStyle: { marginBottom: 8 } },
  },
];

/** How the title looks on all pages with a form. */
export function useFormTitle(): Pick<
  CollapsibleHeaderContainerProps,
  'titleInBar' | 'homeTitleStyle' | 'homeTitleContainerStyle'
> {
  const { height } = useWindowDimensions();
  return looks.find(({ upTo }) => height <= upTo)?.look ?? {};
}
