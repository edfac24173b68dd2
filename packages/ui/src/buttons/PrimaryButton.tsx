import { BaseButton, type ButtonProps, ButtonSize } from './BaseButton';

/** A filled button, for the main action of a page. */
export const PrimaryButton = (props: ButtonProps) => <BaseButton {...props} family="primary" />;

export const LargePrimaryButton = (props: ButtonProps) => (
  <PrimaryButton size={ButtonSize.Large} {...props} />
);
export const MediumPrimaryButton = (props: ButtonProps) => (
  <PrimaryButton size={ButtonSize.Medium} {...props} />
);
export const SmallPrimaryButton = (props: ButtonProps) => (
  <PrimaryButton size={ButtonSize.Small} {...props} />
);
export const ExtraSmallPrimaryButton = (props: ButtonProps) => (
  <PrimaryButton size={ButtonSize.ExtraSmall} {...props} />
);
