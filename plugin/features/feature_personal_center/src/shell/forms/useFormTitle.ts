import type { CollapsibleHeaderContainerProps } from '@norvane/ui/src/page/CollapsibleHeaderContainer';
import { textStyle } from '@norvane/ui/src/theme/textStyle';
import { useWindowDimensions } from 'react-native';

/** How the title looks that leaves room for a field above the keyboard, by the height that a screen has at most. */
const looks = [
  { upTo: 600, look: { titleInBar: true } },
  {
    upTo: 660,
    look: { homeTitleStyle: textStyle.headline3Bold, homeTitleContainerStyle: { marginBottom: 8 } },
  },
];
const large = {};

/** The same on all pages that lead through a form. */
export function useFormTitle(): Pick<
  CollapsibleHeaderContainerProps,
  'titleInBar' | 'homeTitleStyle' | 'homeTitleContainerStyle'
> {
  const { height } = useWindowDimensions();
  return looks.find(({ upTo }) => height <= upTo)?.look ?? large;
}
