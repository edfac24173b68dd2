import { BaseButton, type ButtonProps, ButtonSize } from './BaseButton';

/** An outlined button, for an action within a row or a card. */
export const OutlinedButton = (props: ButtonProps) => <BaseButton {...props} family="outlined" />;

export const LargeOutlinedButton = (props: ButtonProps) => (
  <OutlinedButton size={ButtonSize.Large} {...props} />
);
export const MediumOutlinedButton = (props: ButtonProps) => (
  <OutlinedButton size={ButtonSize.Medium} {...props} />
);
export const SmallOutlinedButton = (props: ButtonProps) => (
  <OutlinedButton size={ButtonSize.Small} {...props} />
);
export const ExtraSmallOutlinedButton = (props: ButtonProps) => (
  <OutlinedButton size={ButtonSize.ExtraSmall} {...props} />
);
