import { join } from 'node:path';
import { plugins } from '../../plugin/plugins.js';

/** @typedef {{ component: string, entryFile: string }} Program */

/**
 * The programs to bundle and try, by their name in `build/programs/`: those of the plug-ins, and the sample of the
 * library for device plug-ins. A maker's plug-in may have the name that the sample registers.
 *
 * @type {Record<string, Program>}
 */
const programs = {
  ...Object.fromEntries(
    Object.entries(plugins).map(([component, entryFile]) => [component, { component, entryFile }]),
  ),
  'library-sample': { component: 'Vacuum', entryFile: 'packages/qxiot-sdk/sample/Vacuum.tsx' },
};

/** The folder with the pictures of a program. @param {string} name @param {string} system */
export const placeOf = (name, system) =>
  name in plugins ? join('build', name, system) : join('build', 'programs', system);

/** The programs of the plug-ins with these names, or all programs if there are none. @param {string[]} names */
export function programsOf(names) {
  const unknown = names.filter(name => !Object.hasOwn(plugins, name));
  if (unknown.length > 0) {
    console.error(
      `plugin/plugins.js has no row "${unknown.join('", "')}". It has ${Object.keys(plugins).join(', ')}.`,
    );
    process.exit(1);
  }
  return Object.entries(programs).filter(([name]) => names.length === 0 || names.includes(name));
}
