import { textStyle } from '../theme/textStyle';

const rightToLeft = { textAlign: 'right', writingDirection: 'rtl' } as const;

/** The style of the text in the kit's fields. */
export const typedText = (isRTL: boolean) => ({
  ...textStyle.body1Regular,
  padding: 0,
  ...(isRTL ? rightToLeft : undefined),
});
