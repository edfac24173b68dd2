import type { PressableProps } from 'react-native';
import { ChoiceMark, MarkColor, type MarkProps } from './ChoiceMark';

interface RadioProps extends MarkProps {
  radioAccessibilityLabel?: string;
  radioAccessibilityProps?: PressableProps;
}

/** A radio button whose pictures the caller provides. The coloured ones below have the theme's pictures. */
export const Radio = (props: RadioProps) => <ChoiceMark {...mark(props)} />;

export const BlueRadio = (props: RadioProps) => <ChoiceMark {...mark(props)} color={MarkColor.Blue} />;
export const GreenRadio = (props: RadioProps) => <ChoiceMark {...mark(props)} color={MarkColor.Green} />;
export const BlackRadio = (props: RadioProps) => <ChoiceMark {...mark(props)} color={MarkColor.Black} />;

const mark = ({ radioAccessibilityLabel, radioAccessibilityProps, ...props }: RadioProps) =>
  ({
    ...props,
    kind: 'radio',
    label: radioAccessibilityLabel,
    accessibilityProps: radioAccessibilityProps,
  }) as const;
