import { useRTLCommonStyles } from '@norvane/sdk/src/common/useRTLCommonStyles';
import { useContext, useState } from 'react';
import { type StyleProp, type TextLayoutEvent, type TextStyle, View, type ViewStyle } from 'react-native';
import { LargePrimaryButton } from '../buttons/PrimaryButton';
import { LargeSecondaryButton } from '../buttons/SecondaryButton';
import { spacing } from '../theme/scales';
import type { PressCallback } from '../touchables/PressCallback';
import { ModalOpenedContext } from './modalBase';
import { separateButtonStyles } from './separateButtonStyles';

const kinds = ['primary', 'secondary', 'tertiary', 'other'] as const;
type ButtonKind = (typeof kinds)[number];

/** The props of each kind of button: `primaryButtonTitle`, `primaryButtonCallback` and so on. */
export type ButtonsProps<Kind extends ButtonKind = ButtonKind> = {
  [Key in `${Kind}ButtonTitle`]?: string;
} & {
  [Key in `${Kind}ButtonCallback`]?: PressCallback;
} & {
  [Key in `${Kind}ButtonDisabled` | `${Kind}ButtonDanger`]?: boolean;
} & {
  [Key in `${Kind}ButtonStyle`]?: StyleProp<ViewStyle & TextStyle>;
} & { buttonContainerStyle?: StyleProp<ViewStyle> };

/**
 * The buttons of a dialog or sheet. Two buttons with short titles stand side by side. More buttons, or titles of more
 * than one line, are stacked. Once stacked, they stay so.
 */
export function ButtonContainer({ buttonContainerStyle, ...buttons }: ButtonsProps) {
  const [wrapped, setWrapped] = useState(false);
  const [stacked, setStacked] = useState(false);
  const opened = useContext(ModalOpenedContext);
  const styles = useRTLCommonStyles(layout('row-reverse'), layout('row'));

  const titled = kinds.filter(kind => buttons[`${kind}ButtonTitle`]);
  // While the dialog is still opening, the layout must not change.
  if (!stacked && (titled.length !== 2 || (wrapped && opened))) setStacked(true);
  if (titled.length === 0) return null;

  const countLines = (event: TextLayoutEvent) => {
    if (event.nativeEvent.lines.length > 1) setWrapped(true);
  };

  return (
    <View style={[stacked ? styles.column : styles.row, buttonContainerStyle]}>
      {titled.map(kind => {
        const callback = buttons[`${kind}ButtonCallback`];
        if (!callback) return null;
        const Button = kind === 'primary' ? LargePrimaryButton : LargeSecondaryButton;
        const { viewStyle, textStyle } = separateButtonStyles(buttons[`${kind}ButtonStyle`]);
        return (
          <Button
            key={kind}
            {...callback}
            title={buttons[`${kind}ButtonTitle`]}
            disabled={buttons[`${kind}ButtonDisabled`]}
            isDanger={buttons[`${kind}ButtonDanger`]}
            containerStyle={[!stacked && styles.share, viewStyle]}
            titleStyle={[wide, textStyle]}
            onTextLayout={countLines}
          />
        );
      })}
    </View>
  );
}

/** Androids can count a second line where a title is only as wide as its letters. */
const wide = { flexGrow: 1 };

const layout = (flexDirection: 'row' | 'row-reverse') =>
  ({
    row: { flexDirection, alignItems: 'center', gap: spacing.spacing_8 },
    column: { gap: spacing.spacing_16 },
    share: { flex: 1 },
  }) as const;
