// Installs what a command needs. It runs before any package is installed, so it only uses Node itself.
import { spawnSync } from 'node:child_process';
import { existsSync, readFileSync } from 'node:fs';
import { plugins } from '../plugin/plugins.js';
import { findChromium } from './chromium.js';
import { takeTurn } from './takeTurn.js';

/** @typedef {{ version?: string, optional?: boolean, os?: string[], cpu?: string[] }} Package */
/** @typedef {{ packages: Record<string, Package> }} Lock */

/** @param {string} file @returns {Lock} */
const readLock = file => JSON.parse(readFileSync(file, 'utf8'));

/** Packages name the systems that they are for, or those that they aren't for, like "!win32". */
const allows = (/** @type {string[]} */ names, /** @type {string} */ own) =>
  names.includes(own) || (!names.includes(`!${own}`) && names.every(name => name.startsWith('!')));

/** @param {Package} installed */
const isForThisMachine = ({ os = [], cpu = [] }) => allows(os, process.platform) && allows(cpu, process.arch);

/**
 * npm writes a lock file of the packages that it has installed. It lacks those for other systems. In a folder that is
 * shared with a container, they may be there instead of our own.
 */
function packagesAreCurrent() {
  const wanted = readLock('package-lock.json').packages;
  let installed;
  try {
    installed = readLock('node_modules/.package-lock.json').packages;
  } catch {
    return false;
  }
  return (
    Object.values(installed).every(isForThisMachine) &&
    Object.entries(wanted).every(
      ([path, { version, optional }]) =>
        path === '' || optional || (installed[path] && installed[path].version === version),
    )
  );
}

const stay = () => {};

/**
 * Tells whether a command worked. Only errors are shown. Whoever interrupts npm leaves it tidying up for a while. Until
 * then this process stays, so that the next one waits for its turn.
 *
 * @param {string} command
 */
function works(command) {
  process.on('SIGINT', stay);
  const { status } = spawnSync(command, { shell: true, stdio: ['inherit', 'ignore', 'inherit'] });
  process.off('SIGINT', stay);
  return status === 0;
}

/**
 * Whether a version is in any of the ranges, which are written like "^20.19.4 || >=24.0.0".
 *
 * @param {string} version
 * @param {string} ranges
 */
const isWithin = (version, ranges) =>
  ranges.split(' || ').some(range => {
    const oldest = range.replace(/^\D+/, '');
    const isSameLine = version.split('.')[0] === oldest.split('.')[0];
    const isNewEnough = version.localeCompare(oldest, 'en', { numeric: true }) >= 0;
    return isNewEnough && (isSameLine || range.startsWith('>='));
  });

/** @type {{ engines: { node: string } }} */
const { engines } = JSON.parse(readFileSync('package.json', 'utf8'));
const { node } = process.versions;
// Without this, old versions fail with errors that don't tell why.
if (!isWithin(node, engines.node)) {
  console.error(`Install a newer Node: this is ${node}, and the project needs ${engines.node}.`);
  process.exit(1);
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
  // Also where NODE_ENV is "production", and where npm is set to leave out optional packages or peers, or to wait before
  // it takes new versions: the lock file has the checksum of each.
  const all = '--include=dev --include=optional --include=peer --legacy-peer-deps=false --min-release-age=0';
  if (!works(`npm ci ${all} --no-audit --no-fund --loglevel=error`)) process.exit(1);
}

const { renderIcons } = await import('./icons/render.js');
await renderIcons();

if (process.argv.includes('--browser') && !findChromium()) {
  const canInstall = process.getuid?.() === 0 && existsSync('/usr/bin/apt-get');
  if (canInstall) console.log('Installing Chromium');
  // Ubuntu has no such package.
  const install = 'apt-get update -qq && apt-get install -qq --no-install-recommends chromium-headless-shell';
  if (!canInstall || !works(install)) {
    console.error('The tests need Chromium: install it, or name a browser like it in the setting CHROMIUM.');
    process.exit(1);
  }
}
