import type { Ref } from 'react';
import { type ColorValue, TextInput, type TextInputProps } from 'react-native';
import { isIOS } from '../platform/platform';

interface Props extends TextInputProps {
  ref?: Ref<TextInput>;
  /** Of the cursor. */
  accent: ColorValue;
}

/**
 * All text fields of the plug-ins: of one size whatever the phone's font setting, like the texts around them. A return
 * key that leads to the next field keeps the keyboard open.
 */
export function TextField({ accent, ...props }: Props) {
  return (
    <TextInput
      allowFontScaling={false}
      submitBehavior={props.returnKeyType === 'next' ? 'submit' : undefined}
      {...props}
      cursorColor={accent}
      // An iPhone draws the cursor in the colour of the selection; elsewhere that would hide the selected text.
      selectionColor={isIOS() ? accent : undefined}
    />
  );
}
