// Installs what a command needs. It runs before any package is installed, so it only uses Node itself.
import { spawnSync } from 'node:child_process';
import { existsSync, readFileSync } from 'node:fs';
import { plugins } from '../plugin/plugins.js';
import { findChromium } from './chromium.js';
import { takeTurn } from './takeTurn.js';

/** @typedef {{ packages: Record<string, { version?: string, optional?: boolean }> }} Lock */

/** @param {string} file @returns {Lock} */
const readLock = file => JSON.parse(readFileSync(file, 'utf8'));

/** npm writes a lock file of the packages that it has installed. It lacks those for other systems. */
function packagesAreCurrent() {
  const wanted = readLock('package-lock.json').packages;
  let installed;
  try {
    installed = readLock('node_modules/.package-lock.json').packages;
  } catch {
    return false;
  }
  return Object.entries(wanted).every(
    ([path, { version, optional }]) =>
      path === '' || optional || (installed[path] && installed[path].version === version),
  );
}

/** Only errors are shown. @param {string} command */
function run(command) {
  const { status } = spawnSync(command, { shell: true, stdio: ['inherit', 'ignore', 'inherit'] });
  if (status !== 0) process.exit(1);
}

// Vite takes paths for addresses, in which these have a meaning.
const [sign] = process.cwd().match(/[#%?]/) ?? [];
if (sign) {
  console.error(`Move the project: it doesn't work in a folder with "${sign}" in its path.`);
  process.exit(1);
}

const missing = Object.values(plugins).find(file => !existsSync(file));
if (missing) {
  console.error(`plugin/plugins.js names a file that doesn't exist: ${missing}`);
  process.exit(1);
}

// `npm start` and `npm test` may begin at the same time.
await takeTurn();

if (!packagesAreCurrent()) {
  console.log('Installing packages');
  run('npm ci --no-audit --no-fund --loglevel=error');
}

const { renderIcons } = await import('./icons/render.js');
await renderIcons();

if (process.argv.includes('--browser') && !findChromium()) {
  if (process.getuid?.() !== 0 || !existsSync('/usr/bin/apt-get')) {
    console.error('The tests need Chromium: install it, or name a browser like it in the setting CHROMIUM.');
    process.exit(1);
  }
  console.log('Installing Chromium');
  run('apt-get update -qq && apt-get install -qq --no-install-recommends chromium-headless-shell');
}
