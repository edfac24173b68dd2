import { rmSync } from 'node:fs';
import { fileURLToPath } from 'node:url';
import { plugins } from '../../plugin/plugins.js';
import { forEachSystem } from './forEachSystem.js';
import { copyLibraries } from './libraryCopies.js';

rmSync('build', { recursive: true, force: true });
await copyLibraries();
await forEachSystem(fileURLToPath(new URL('./bundle.js', import.meta.url)), 'ignore');
if (!process.exitCode)
  console.log(`Built for Android, iOS and HarmonyOS, in build/: ${Object.keys(plugins).join(', ')}`);
