import { colorModel, colorScheme } from './appearance';
import { parameters } from './parameters';
import { currentSession } from './session';

/** What the phone app hands to a plug-in that it starts. */
export function givenProperties(component: string): Record<string, unknown> {
  const { initialProperties } = parameters;
  if (component !== 'ProfilePage') return { ...initialProperties, colorMode: colorScheme() };
  // The personal center learns whose it is, and whether it follows the phone's own appearance.
  return { uid: String(currentSession()?.uid ?? ''), ...initialProperties, colorMode: colorModel.get() };
}
