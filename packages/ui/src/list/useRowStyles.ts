import { useRTLCommonStyles } from '@norvane/sdk/src/common/useRTLCommonStyles';
import { StyleSheet } from 'react-native';
import { spacing } from '../theme/scales';

/** The greatest width of the text at the end of a row's first line. */
const TrailingTextMaxPercentage = '58%';

const rowStyles = (isRTL: boolean) => {
  const before = (size: number) => (isRTL ? { marginRight: size } : { marginLeft: size });
  const after = (size: number) => (isRTL ? { marginLeft: size } : { marginRight: size });
  return StyleSheet.create({
    line: { flexDirection: isRTL ? 'row-reverse' : 'row', alignItems: 'flex-start' },
    picture: { marginTop: spacing.spacing_2, alignSelf: 'flex-start', ...after(spacing.spacing_12) },
    frontControl: { marginTop: spacing.spacing_2, ...after(spacing.spacing_12) },
    frontCheckbox: before(spacing.spacing_2),
    infoIcon: { marginTop: spacing.spacing_4, ...before(spacing.spacing_8) },
    /** For a title with a long word. It may use most of the gap after it, and then some of the value's room. */
    needsRoom: { flexShrink: 1, ...after(spacing.spacing_8 - spacing.spacing_30) },
    trailingText: {
      maxWidth: TrailingTextMaxPercentage,
      flexShrink: 1000,
      ...before(spacing.spacing_30),
    },
    trailingIcon: before(spacing.spacing_30),
    trailingButton: before(spacing.spacing_30),
    trailingControl: { marginTop: spacing.spacing_2, ...before(spacing.spacing_30) },
    badge: { marginTop: spacing.spacing_8, ...before(spacing.spacing_20) },
    arrow: { marginTop: spacing.spacing_5, ...before(spacing.spacing_30) },
    arrowAfterOthers: before(spacing.spacing_8),
  });
};

const leftToRight = rowStyles(false);
const rightToLeft = rowStyles(true);

/** The parts of a row, in the direction of the language. */
export const useRowStyles = () => useRTLCommonStyles(leftToRight, rightToLeft);
