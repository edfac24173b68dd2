import { plugins as entries } from '../plugin/plugins.js';

/** Loads a plug-in by the name under which it registers itself. */
export const plugins: Record<string, () => Promise<unknown>> = {
  ...Object.fromEntries(
    Object.entries(entries).map(([component, entry]) => [
      component,
      () => import(/* @vite-ignore */ `/${entry}`),
    ]),
  ),
  Gallery: () => import('./testing/Gallery'),
};
