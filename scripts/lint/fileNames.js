// Refuses files and folders that are one on a disk that ignores case, as on most Macs and on Windows.
import { readdirSync } from 'node:fs';
import { join } from 'node:path';

const files = ['devhost', 'packages', 'plugin', 'scripts'].flatMap(folder =>
  readdirSync(folder, { recursive: true, withFileTypes: true })
    .filter(entry => !entry.parentPath.includes('node_modules'))
    // A folder may have the name of a module beside it.
    .map(entry => join(entry.parentPath, entry.name, entry.isDirectory() ? '/' : '')),
);

/** Imports name a module without these endings, so `Toast.ts` and `toast.tsx` are one as well. */
const endings = /([/\\]index)?(\.(android|harmony|ios|native|web))?\.(jsx?|json|tsx?)$/;

/** @type {Map<string, { file: string, name: string }>} */
const known = new Map();
for (const file of files) {
  const name = file.replace(endings, '');
  const other = known.get(name.toLowerCase());
  if (other && other.name !== name) {
    console.error(`${other.file} and ${file} need names that differ by more than capitals.`);
    process.exitCode = 1;
  }
  known.set(name.toLowerCase(), { file, name });
}
