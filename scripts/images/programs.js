import { plugins } from '../../plugin/plugins.js';

/** @typedef {{ component: string, entryFile: string }} Program */

/**
 * The programs to bundle and try, by their name in `build/programs/`: those of the plug-ins, and the sample of the
 * library for device plug-ins. A maker's plug-in may have the name that the sample registers.
 *
 * @type {Record<string, Program>}
 */
export const programs = {
  ...Object.fromEntries(
    Object.entries(plugins).map(([component, entryFile]) => [component, { component, entryFile }]),
  ),
  'library-sample': { component: 'Vacuum', entryFile: 'packages/qxiot-sdk/sample/Vacuum.tsx' },
};
