import { Linking as Web } from 'react-native-web';
import { onPhone } from '../host';
import { takes } from '../hostModule';

const openURL = takes(1, (address: string) => {
  if (!URL.canParse(address)) throw new Error(`Could not open URL '${address}': No app can`);
});

/** There are no other apps. Attempts to open one are recorded like calls of the phone app. */
const otherApps = onPhone('Linking', {
  openURL,
  canOpenURL: takes(1, (address: string) => URL.canParse(address)),
  openSettings: () => undefined,
});

export const Linking: typeof Web = Object.assign(Object.create(Web), {
  openURL: otherApps.openURL,
  canOpenURL: otherApps.canOpenURL,
  openSettings: otherApps.openSettings,
});
