import type { Ref } from 'react';
import { type ColorValue, TextInput, type TextInputProps } from 'react-native';
import { isIOS } from '../platform/platform';

interface Props extends TextInputProps {
  ref?: Ref<TextInput>;
  /** The cursor's colour. */
  accent: ColorValue;
}

/**
 * Use it for every text field. Like `Text`, it ignores the phone's font size, because fields have a fixed height. The
 * keyboard stays open when the return key leads to the next field.
 */
export function TextField({ accent, style, ...props }: Props) {
  return (
    <TextInput
      allowFontScaling={false}
      // On turned phones, Android would show the field alone, without what it is for.
      disableFullscreenUI
      submitBehavior={props.returnKeyType === 'next' ? 'submit' : undefined}
      {...props}
      // iPhones don't centre a line in its height: what is typed would stand too low.
      style={[style, isIOS() && !props.multiline && { lineHeight: undefined }]}
      cursorColor={accent}
      // iOS uses this colour for the cursor. On other systems it would hide the selected text.
      selectionColor={isIOS() ? accent : undefined}
    />
  );
}
