import { plugins as entries } from '../plugin/plugins.js';

const programs = import.meta.glob('/plugin/features/*/*.{ts,tsx}');

/** Functions that import a plug-in, by the name under which it registers itself. */
export const plugins: Record<string, (() => Promise<unknown>) | undefined> = {
  ...Object.fromEntries(
    Object.entries(entries).map(([component, entry]) => [component, programs[`/${entry}`]]),
  ),
  ComponentLibrary: () => import('./testing/ComponentLibrary'),
  Gallery: () => import('./testing/Gallery'),
  Vacuum: () => import('../packages/qxiot-sdk/sample/Vacuum'),
};
