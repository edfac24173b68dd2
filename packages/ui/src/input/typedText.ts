import { textStyle } from '../theme/textStyle';

const rightToLeft = { textAlign: 'right', writingDirection: 'rtl' } as const;

/** What is typed into the kit's fields. */
export const typedText = (isRTL: boolean) => ({
  ...textStyle.body1Regular,
  padding: 0,
  ...(isRTL ? rightToLeft : undefined),
});
