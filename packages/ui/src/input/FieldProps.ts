import type { TextInputProps } from 'react-native';

/** The props that each field of the kit passes on to the platform's text field. */
export type FieldProps = Pick<
  TextInputProps,
  'returnKeyType' | 'onSubmitEditing' | 'autoComplete' | 'accessibilityLabel'
>;
