import type { ComponentProps, SyntheticEvent } from 'react';
import { TextInput as Web } from 'react-native-web';

const takesTouch = () => true;
const opensNothing = { onContextMenu: (event: SyntheticEvent) => event.preventDefault() };

/** Browsers have another name for the code of a message than Android. */
const autoCompleteOf = (name: ComponentProps<typeof Web>['autoComplete']) =>
  name === 'sms-otp' ? 'one-time-code' : name;

/**
 * A phone's field keeps its touches to itself, so that what stands behind it can't close the keyboard again. It can go
 * without the system's menu, which pastes.
 */
export const TextInput = ({ contextMenuHidden, ...props }: ComponentProps<typeof Web>) => (
  <Web
    onStartShouldSetResponder={takesTouch}
    {...(contextMenuHidden && opensNothing)}
    {...props}
    autoComplete={autoCompleteOf(props.autoComplete)}
  />
);
