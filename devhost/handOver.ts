import { colorModel, colorScheme } from './appearance';
import { deviceGlobals } from './devices';
import { parameters } from './parameters';
import { currentSession } from './session';

/** Any other plug-in belongs to a device. */
const ofPhoneApp = ['LoginPage', 'MessageApp', 'ProfilePage'];

/** What the phone app lays down before a plug-in loads, and what it hands to its root. */
export async function handOver(component: string) {
  const tell = (error: unknown) => console.warn('The plug-in starts without a device:', error);
  return {
    globals: ofPhoneApp.includes(component) ? {} : await deviceGlobals().catch(tell),
    properties: propertiesOf(component),
  };
}

function propertiesOf(component: string): Record<string, unknown> {
  const { initialProperties } = parameters;
  if (component !== 'ProfilePage') return { ...initialProperties, colorMode: colorScheme() };
  // The personal center learns whose it is, and whether it follows the phone's own appearance.
  return { uid: String(currentSession()?.uid ?? ''), ...initialProperties, colorMode: colorModel.get() };
}
