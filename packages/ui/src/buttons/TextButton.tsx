import { BaseButton, type ButtonProps, ButtonSize } from './BaseButton';

/** A button without border or filling. An icon stays left of the text in every language. */
export const TextButton = (props: ButtonProps) => (
  <BaseButton {...props} family="text" containerStyle={[{ flexDirection: 'row' }, props.containerStyle]} />
);

export const LargeTextButton = (props: ButtonProps) => <TextButton size={ButtonSize.Large} {...props} />;
export const MediumTextButton = (props: ButtonProps) => <TextButton size={ButtonSize.Medium} {...props} />;
export const SmallTextButton = (props: ButtonProps) => <TextButton size={ButtonSize.Small} {...props} />;
export const ExtraSmallTextButton = (props: ButtonProps) => (
  <TextButton size={ButtonSize.ExtraSmall} {...props} />
);
