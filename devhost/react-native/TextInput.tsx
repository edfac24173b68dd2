import type { ComponentProps } from 'react';
import { TextInput as Web } from 'react-native-web';
import { scaledFont } from './scaledFont';

const takesTouch = () => true;

/** As on a phone, a field handles its own touches. Otherwise a view behind it could close the keyboard. */
export const TextInput = (props: ComponentProps<typeof Web>) => (
  <Web onStartShouldSetResponder={takesTouch} {...props} style={scaledFont(props)} />
);
