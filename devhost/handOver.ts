import { plugins } from '../plugin/plugins.js';
import { colorModel, colorScheme } from './appearance';
import { deviceGlobals } from './devices';
import { parameters } from './parameters';
import { currentSession } from './session';

/** The global variables that the phone app sets before a plug-in loads, and the properties of its root component. */
export async function handOver(component: string) {
  // Any other plug-in belongs to a device.
  const isOfPhoneApp = Object.hasOwn(plugins, component);
  const tell = (error: unknown) => console.warn('The plug-in starts without a device:', error);
  return {
    globals: isOfPhoneApp ? {} : await deviceGlobals().catch(tell),
    properties: propertiesOf(component),
  };
}

function propertiesOf(component: string): Record<string, unknown> {
  const { initialProperties } = parameters;
  if (component !== 'ProfilePage') return { ...initialProperties, colorMode: colorScheme() };
  // The personal center also gets the user's id, and "default" as `colorMode` if it has to follow the phone.
  return { uid: String(currentSession()?.uid ?? ''), ...initialProperties, colorMode: colorModel.get() };
}
