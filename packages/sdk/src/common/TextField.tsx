import type { Ref } from 'react';
import { type ColorValue, TextInput, type TextInputProps } from 'react-native';
import { isHarmony, isIOS } from '../platform/platform';
import { useAutofill } from './useAutofill';

interface Props extends TextInputProps {
  ref?: Ref<TextInput>;
  /** The cursor's colour. */
  accent: ColorValue;
}

/**
 * Use it for every text field. Like `Text`, it ignores the phone's font size, because fields have a fixed height. The
 * keyboard stays open when the return key leads to the next field.
 */
export function TextField({ accent, ...props }: Props) {
  const { onFocus, style } = useAutofill(props);
  // iPhones don't centre a line in its height: what is typed would stand too low. HarmonyOS makes it lower, the larger
  // the phone's letters are, and cuts them.
  const hasOwnHeight = isHarmony() || (isIOS() && !props.multiline);
  return (
    <TextInput
      allowFontScaling={false}
      // On turned phones, Android would show the field alone, without what it is for.
      disableFullscreenUI
      submitBehavior={props.returnKeyType === 'next' ? 'submit' : undefined}
      {...props}
      onFocus={onFocus}
      style={[style, hasOwnHeight && { lineHeight: undefined }]}
      cursorColor={accent}
      // iOS uses this colour for the cursor. On other systems it would hide the selected text.
      selectionColor={isIOS() ? accent : undefined}
    />
  );
}
