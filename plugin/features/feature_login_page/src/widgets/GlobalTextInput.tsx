import type { Ref } from 'react';
import { TextInput, type TextInputProps } from 'react-native';
import { useThemeStore } from '../theme/useThemeStore';

/** The text field of all sign-in pages. */
export function GlobalTextInput(props: TextInputProps & { ref?: Ref<TextInput> }) {
  const colour = useThemeStore(store => store.theme.colors.system.basic.primary);
  return <TextInput cursorColor={colour} selectionColor={colour} {...props} />;
}
