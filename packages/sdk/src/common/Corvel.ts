import { Alert } from 'react-native';

export const Corvel = {
  /** The platform's own dialog, with its default button. */
  alert: (title: string, message?: string) => Alert.alert(title, message),
};
