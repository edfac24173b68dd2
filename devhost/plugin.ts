import { AppRegistry } from 'react-native';
import { colorModel, colorScheme } from './appearance';
import { deviceGlobals } from './devices';
import { begin, parameters } from './parameters';
import { plugins } from './plugins';
import { currentSession, prepareSession } from './session';

/** The phone app's own plug-ins. Any other one belongs to a device. */
const ofPhoneApp = ['LoginPage', 'MessageApp', 'ProfilePage'];

const { component = '', initialProperties } = parameters;
const load = plugins[component];
if (!load) throw new Error(`No plug-in registers "${component}"`);
await prepareSession();
begin();
if (!ofPhoneApp.includes(component)) {
  const tell = (error: unknown) => console.warn('The plug-in starts without a device:', error);
  Object.assign(window, await deviceGlobals().catch(tell));
}
await load();

/**
 * The personal center also gets the user's id, and "default" as `colorMode` if it has to follow the phone's appearance.
 */
const given =
  component === 'ProfilePage'
    ? { uid: String(currentSession()?.uid ?? ''), ...initialProperties, colorMode: colorModel.get() }
    : { ...initialProperties, colorMode: colorScheme() };
AppRegistry.runApplication(component, {
  rootTag: document.getElementById('root'),
  initialProps: given,
});
