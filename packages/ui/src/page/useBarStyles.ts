import { useRTLCommonStyles } from '@norvane/sdk/src/common/useRTLCommonStyles';
import { spacing } from '../theme/scales';

/** The height of the bar without the status bar. */
export const barHeight = 56;

/** The positions of the bar's elements, in the direction of the language. */
export const useBarStyles = () => useRTLCommonStyles(layout('Left', 'Right'), layout('Right', 'Left'));

const layout = (start: 'Left' | 'Right', end: 'Left' | 'Right') =>
  ({
    row: { flexDirection: start === 'Left' ? 'row' : 'row-reverse', alignItems: 'center' },
    atStart: { [`margin${start}`]: spacing.spacing_14 },
    atEnd: { [`margin${end}`]: spacing.spacing_14 },
    /** As wide as a second button at the end, so that the title stays centred. */
    balance: { width: 24, [`margin${start}`]: spacing.spacing_20 },
    backIcon: { transform: [{ scaleX: start === 'Left' ? 1 : -1 }] },
    switchMarker: {
      width: 6,
      height: 6,
      marginTop: spacing.spacing_8,
      [`margin${start}`]: spacing.spacing_4,
    },
    action: { [`margin${start}`]: spacing.spacing_10, [`padding${end}`]: spacing.spacing_10 },
  }) as const;
