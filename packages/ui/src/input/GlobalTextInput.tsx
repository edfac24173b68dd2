import { TextField } from '@norvane/sdk/src/common/TextField';
import type { Ref } from 'react';
import type { TextInput, TextInputProps } from 'react-native';
import { useUIThemeStore } from '../theme/useUIThemeStore';

/** A text field with a cursor in the theme's colour. */
export function GlobalTextInput(props: TextInputProps & { ref?: Ref<TextInput> }) {
  const color = useUIThemeStore(state => state.theme.colors.Labels.Primary);
  return <TextField {...props} accent={color} />;
}
