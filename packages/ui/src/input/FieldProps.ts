import type { TextInputProps } from 'react-native';

/** What fields for texts, passwords and phone numbers pass on to the platform's text field. */
export type FieldProps = Pick<
  TextInputProps,
  'returnKeyType' | 'onSubmitEditing' | 'autoComplete' | 'accessibilityLabel'
>;
