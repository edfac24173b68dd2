// Builds the program images of the plug-ins named on the command line, or of all.
import { rmSync } from 'node:fs';
import { fileURLToPath } from 'node:url';
import { plugins } from '../../plugin/plugins.js';
import { compiler } from './compiler.js';
import { forEachSystem } from './forEachSystem.js';
import { copyLibraries } from './libraryCopies.js';
import { notCompiled } from './notCompiled.js';
import { programsOf } from './programs.js';

const names = process.argv.slice(2);
const built = programsOf(names)
  .map(([name]) => name)
  .filter(name => name in plugins);

if (names.length === 0) rmSync('build', { recursive: true, force: true });
await copyLibraries();
await forEachSystem(fileURLToPath(new URL('./bundle.js', import.meta.url)), 'ignore');
if (!process.exitCode && !compiler) {
  console.error(`No program was compiled: Hermes' compiler can't run on this machine (${process.arch}).`);
  process.exitCode = notCompiled;
}
if (!process.exitCode) console.log(`Built for Android, iOS and HarmonyOS, in build/: ${built.join(', ')}`);
