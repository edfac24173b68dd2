import { isIOS } from '@norvane/sdk/src/platform/platform';
import type { Ref } from 'react';
import { TextInput, type TextInputProps } from 'react-native';
import { useUIThemeStore } from '../theme/useUIThemeStore';

/** The platform's text field with the kit's cursor. */
export function GlobalTextInput(props: TextInputProps & { ref?: Ref<TextInput> }) {
  const color = useUIThemeStore(state => state.theme.colors.Labels.Primary);
  // An iPhone draws the cursor in the colour of the selection; elsewhere that would hide the selected text.
  return <TextInput {...props} cursorColor={color} selectionColor={isIOS() ? color : undefined} />;
}
