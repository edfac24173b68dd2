import type { ComponentProps, SyntheticEvent } from 'react';
import { TextInput as Web } from 'react-native-web';
import { scaledFont } from './scaledFont';

const takesTouch = () => true;
const opensNothing = { onContextMenu: (event: SyntheticEvent) => event.preventDefault() };

/** Browsers and Android have different names for the code of a text message. */
const autoCompleteOf = (name: ComponentProps<typeof Web>['autoComplete']) =>
  name === 'sms-otp' ? 'one-time-code' : name;

/**
 * As on a phone, a field handles its own touches. Otherwise a view behind it could close the keyboard. It can hide the
 * system's menu.
 */
export const TextInput = ({ contextMenuHidden, ...props }: ComponentProps<typeof Web>) => (
  <Web
    onStartShouldSetResponder={takesTouch}
    {...(contextMenuHidden && opensNothing)}
    {...props}
    autoComplete={autoCompleteOf(props.autoComplete)}
    style={scaledFont(props)}
  />
);
