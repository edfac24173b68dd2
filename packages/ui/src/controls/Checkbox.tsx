import type { PressableProps } from 'react-native';
import { ChoiceMark, MarkColor, type MarkProps } from './ChoiceMark';

interface CheckboxProps extends MarkProps {
  checkboxAccessibilityLabel?: string;
  checkboxAccessibilityProps?: PressableProps;
}

/** A checkbox whose pictures the caller provides. The coloured ones below have the theme's pictures. */
export const Checkbox = (props: CheckboxProps) => <ChoiceMark {...mark(props)} />;

export const BlueCheckbox = (props: CheckboxProps) => <ChoiceMark {...mark(props)} color={MarkColor.Blue} />;
export const GreenCheckbox = (props: CheckboxProps) => (
  <ChoiceMark {...mark(props)} color={MarkColor.Green} />
);
export const BlackCheckbox = (props: CheckboxProps) => (
  <ChoiceMark {...mark(props)} color={MarkColor.Black} />
);

const mark = ({ checkboxAccessibilityLabel, checkboxAccessibilityProps, ...props }: CheckboxProps) =>
  ({
    ...props,
    kind: 'checkbox',
    label: checkboxAccessibilityLabel,
    accessibilityProps: checkboxAccessibilityProps,
  }) as const;
