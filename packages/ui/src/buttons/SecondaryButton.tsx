import { BaseButton, type ButtonProps, ButtonSize } from './BaseButton';

/** A tinted button, for the alternative beside a filled one. */
export const SecondaryButton = (props: ButtonProps) => <BaseButton {...props} family="secondary" />;

export const LargeSecondaryButton = (props: ButtonProps) => (
  <SecondaryButton size={ButtonSize.Large} {...props} />
);
export const MediumSecondaryButton = (props: ButtonProps) => (
  <SecondaryButton size={ButtonSize.Medium} {...props} />
);
export const SmallSecondaryButton = (props: ButtonProps) => (
  <SecondaryButton size={ButtonSize.Small} {...props} />
);
export const ExtraSmallSecondaryButton = (props: ButtonProps) => (
  <SecondaryButton size={ButtonSize.ExtraSmall} {...props} />
);
