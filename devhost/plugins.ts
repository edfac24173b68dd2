import { programs } from 'virtual:programs';

const samples = {
  ComponentLibrary: () => import('./testing/ComponentLibrary'),
  Gallery: () => import('./testing/Gallery'),
  Vacuum: () => import('../packages/qxiot-sdk/sample/Vacuum'),
};

/**
 * Functions that import a plug-in, by the name under which it registers itself. Those of `plugin/plugins.js` come first,
 * and also replace a sample that has the same name.
 */
export const plugins: Record<string, (() => Promise<unknown>) | undefined> = {
  ...programs,
  ...samples,
  ...programs,
};
