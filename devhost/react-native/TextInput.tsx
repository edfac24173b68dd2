import type { ComponentProps } from 'react';
import { TextInput as Web } from 'react-native-web';
import { scaledFont } from './scaledFont';

const takesTouch = () => true;

/** A phone's field keeps its touches to itself, so that what stands behind it can't close the keyboard again. */
export const TextInput = (props: ComponentProps<typeof Web>) => (
  <Web onStartShouldSetResponder={takesTouch} {...props} style={scaledFont(props)} />
);
