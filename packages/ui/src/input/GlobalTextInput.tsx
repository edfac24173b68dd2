import { useTextPatch } from '@norvane/sdk/src/common/useTextPatch';
import { isIOS } from '@norvane/sdk/src/platform/platform';
import type { Ref } from 'react';
import { TextInput, type TextInputProps } from 'react-native';
import { useUIThemeStore } from '../theme/useUIThemeStore';

/**
 * The platform's text field with a cursor in the theme's colour. The keyboard stays open when the return key leads to
 * the next field.
 */
export function GlobalTextInput(props: TextInputProps & { ref?: Ref<TextInput> }) {
  const color = useUIThemeStore(state => state.theme.colors.Labels.Primary);
  const allowFontScaling = useTextPatch(state => state.allowFontScaling);
  return (
    <TextInput
      allowFontScaling={allowFontScaling}
      submitBehavior={props.returnKeyType === 'next' ? 'submit' : undefined}
      {...props}
      cursorColor={color}
      // iOS uses this colour for the cursor. On other systems it would hide the selected text.
      selectionColor={isIOS() ? color : undefined}
    />
  );
}
