import { isIOS } from '@norvane/sdk/src/platform/platform';
import type { Ref } from 'react';
import { TextInput, type TextInputProps } from 'react-native';
import { useThemeStore } from '../theme/useThemeStore';

/** The text field of all sign-in pages. A return key that leads to the next field keeps the keyboard open. */
export function GlobalTextInput(props: TextInputProps & { ref?: Ref<TextInput> }) {
  const colour = useThemeStore(store => store.theme.colors.system.basic.primary);
  // An iPhone draws the cursor in the colour of the selection; elsewhere that would hide the selected text.
  return (
    <TextInput
      cursorColor={colour}
      selectionColor={isIOS() ? colour : undefined}
      submitBehavior={props.returnKeyType === 'next' ? 'submit' : undefined}
      {...props}
    />
  );
}
