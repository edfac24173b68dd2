import type { TextInputProps } from 'react-native';

/** What the owner of any field may tell the keyboard, autofill and screen readers about it. */
export type FieldProps = Pick<
  TextInputProps,
  'returnKeyType' | 'onSubmitEditing' | 'autoComplete' | 'accessibilityLabel'
>;
