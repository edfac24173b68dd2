// Metro puts whole modules into an image, however little of them is used. So in place of the largest libraries, the
// product gets copies that have only what it imports.
import { existsSync, mkdirSync, readdirSync, readFileSync, writeFileSync } from 'node:fs';
import { dirname, join, resolve } from 'node:path';
import { build } from 'vite';

const libraries = ['@noble/ciphers/aes.js', '@scure/base', 'fflate', 'rxjs'];
const folder = resolve('build', 'libraries');

/** The file of a library's copy. @param {string} library */
const fileOf = library => join(folder, `${library}.js`);

/** The file that takes the place of a library, once it was made. @param {string} library */
export const copyOf = library =>
  libraries.includes(library) && existsSync(fileOf(library)) ? fileOf(library) : undefined;

export async function copyLibraries() {
  const product = ['packages', 'plugin'].flatMap(readCode).join('\n');
  for (const library of libraries) {
    mkdirSync(dirname(fileOf(library)), { recursive: true });
    writeFileSync(fileOf(library), `export ${importsFrom(library, product)} from '${library}';`);
  }
  await build({
    configFile: false,
    logLevel: 'warn',
    build: {
      outDir: folder,
      emptyOutDir: false,
      minify: false,
      rolldownOptions: {
        input: Object.fromEntries(libraries.map(library => [library, fileOf(library)])),
        preserveEntrySignatures: 'strict',
        output: { entryFileNames: '[name].js' },
      },
    },
  });
}

/** @param {string} place */
const readCode = place =>
  readdirSync(place, { recursive: true, encoding: 'utf8' })
    .filter(path => /(?<!\.test)\.[jt]sx?$/.test(path))
    .map(path => readFileSync(join(place, path), 'utf8').replaceAll('"', "'"));

/**
 * What some code imports from a library: names in braces, or "*" where it isn't all imported by name, or where the names
 * have a comment between them.
 */
function importsFrom(/** @type {string} */ library, /** @type {string} */ code) {
  const lists = code
    .split(`'${library}'`)
    .slice(0, -1)
    .map(before => before.match(/(?:type )?\{[\w\s,:]+\} (?:from |= await import\()$/)?.[0]);
  if (lists.includes(undefined)) return '*';
  const names = lists
    .filter(list => !list?.startsWith('type '))
    .flatMap(list => list?.match(/(?<=[{,]\s*)(?!type )\w+/g) ?? []);
  return `{ ${[...new Set(names)]} }`;
}
