import { colorModel, colorScheme } from './appearance';
import { deviceGlobals } from './devices';
import { parameters } from './parameters';
import { currentSession } from './session';

/** The phone app's own plug-ins. Any other one belongs to a device, as those that makers add to `plugins.js`. */
const ofPhoneApp = ['LoginPage', 'MessageApp', 'ProfilePage'];

/** The global variables that the phone app sets before a plug-in loads, and the properties of its root component. */
export async function handOver(component: string) {
  return {
    globals: ofPhoneApp.includes(component) ? {} : await deviceGlobals(),
    properties: propertiesOf(component),
  };
}

function propertiesOf(component: string): Record<string, unknown> {
  const { initialProperties } = parameters;
  if (component !== 'ProfilePage') return { ...initialProperties, colorMode: colorScheme() };
  // The personal center also gets the user's id, and "default" as `colorMode` if it has to follow the phone.
  return { uid: String(currentSession()?.uid ?? ''), ...initialProperties, colorMode: colorModel.get() };
}
