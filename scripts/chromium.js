import { existsSync } from 'node:fs';
import { delimiter, join } from 'node:path';

/**
 * The headless shell comes first: without a browser window around the page, tests take half as long. On Ubuntu, Chromium's
 * names may only lead to a snap that isn't installed.
 */
const names = [
  'chromium-headless-shell',
  'google-chrome',
  'google-chrome-stable',
  'chromium',
  'chromium-browser',
];

/** On macOS, browsers aren't on PATH. */
const macApps = ['Chromium', 'Google Chrome'].map(name => `/Applications/${name}.app/Contents/MacOS/${name}`);

/** On Windows, they aren't either. They are installed for all users or for one. */
const windowsApps = ['ProgramFiles', 'ProgramFiles(x86)', 'LOCALAPPDATA']
  .flatMap(setting => process.env[setting] ?? [])
  .flatMap(folder =>
    [
      'Chromium/Application/chrome',
      'Google/Chrome/Application/chrome',
      'Microsoft/Edge/Application/msedge',
    ].map(name => join(folder, `${name}.exe`)),
  );

/** The browser for the tests: the one in the environment variable CHROMIUM, else the first one that is installed. */
export function findChromium() {
  if (process.env.CHROMIUM) return process.env.CHROMIUM;
  const folders = (process.env.PATH ?? '').split(delimiter);
  const onPath = names.flatMap(name => folders.map(folder => join(folder, name)));
  return [...onPath, ...macApps, ...windowsApps].find(path => existsSync(path));
}
