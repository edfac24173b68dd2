import { useTextPatch } from '@norvane/sdk/src/common/useTextPatch';
import { isIOS } from '@norvane/sdk/src/platform/platform';
import type { Ref } from 'react';
import { TextInput, type TextInputProps } from 'react-native';
import { useUIThemeStore } from '../theme/useUIThemeStore';

/** The platform's text field with the kit's cursor. A return key that leads to the next field keeps the keyboard open. */
export function GlobalTextInput(props: TextInputProps & { ref?: Ref<TextInput> }) {
  const color = useUIThemeStore(state => state.theme.colors.Labels.Primary);
  const allowFontScaling = useTextPatch(state => state.allowFontScaling);
  return (
    <TextInput
      allowFontScaling={allowFontScaling}
      submitBehavior={props.returnKeyType === 'next' ? 'submit' : undefined}
      {...props}
      cursorColor={color}
      // An iPhone draws the cursor in the colour of the selection; elsewhere that would hide the selected text.
      selectionColor={isIOS() ? color : undefined}
    />
  );
}
