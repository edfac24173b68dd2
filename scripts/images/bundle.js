// Builds the program images for the system given on the command line.
import { execFile } from 'node:child_process';
import { existsSync, mkdirSync, readFileSync, rmSync, writeFileSync } from 'node:fs';
import { cp } from 'node:fs/promises';
import { createRequire } from 'node:module';
import { join, relative } from 'node:path';
import { promisify } from 'node:util';
// @ts-expect-error: it has no types.
import { unstable_buildBundleWithConfig as bundle } from '@react-native/community-cli-plugin';
import { plugins } from '../../plugin/plugins.js';
import { compiler } from './compiler.js';
import { metroConfig } from './metroConfig.js';
import { placeOf, programsOf } from './programs.js';

const [system = '', ...names] = process.argv.slice(2);
const config = metroConfig(process.cwd(), system);

const require = createRequire(import.meta.url);
const run = promisify(execFile);

/**
 * Compiles a program, and makes the bundler's source map one of the image, with paths relative to the project.
 *
 * @param {string} program
 * @param {string} image
 * @param {string} sourceMap
 */
async function compile(program, image, sourceMap) {
  const map = JSON.parse(readFileSync(sourceMap, 'utf8'));
  map.sources = map.sources.map((/** @type {string} */ file) => relative('', file));
  writeFileSync(sourceMap, JSON.stringify(map));

  if (!compiler) return;
  await run(compiler, ['-O', '-w', '-emit-binary', '-output-source-map', '-out', image, program]);
  const compose = require.resolve('react-native/scripts/compose-source-maps.js');
  await run(process.execPath, [compose, sourceMap, `${image}.map`, '-o', sourceMap]);
  // Phone apps ship whatever is in this folder.
  rmSync(`${image}.map`);
}

// The JavaScript from which the images are compiled. `npm run try-images` runs it.
const folder = join('build', 'programs', system);
mkdirSync(folder, { recursive: true });

const compiling = [];
for (const [name, { entryFile }] of programsOf(names)) {
  const isPlugin = name in plugins;
  const place = placeOf(name, system);
  const program = join(folder, `${name}.js`);
  const sourceMap = `${place}.map`;
  // If this fails, nobody shall take what an earlier build has made for new.
  for (const old of isPlugin ? [place, program, sourceMap] : []) {
    rmSync(old, { recursive: true, force: true });
  }
  mkdirSync(place, { recursive: true });
  await bundle(
    {
      platform: system,
      entryFile,
      dev: false,
      minify: false,
      bundleOutput: program,
      sourcemapOutput: isPlugin ? sourceMap : undefined,
      assetsDest: place,
    },
    config,
  );
  // HarmonyOS looks for pictures beside a program that is a file, and in `assets` if the program is a resource.
  const pictures = join(place, 'assets');
  // `cpSync` fails on folders that Docker shares with a Mac, and on Windows with letters such as "ö" in the path.
  if (system === 'harmony' && existsSync(pictures)) await cp(pictures, place, { recursive: true });
  if (isPlugin) compiling.push(compile(program, join(place, 'index.hbc'), sourceMap));
}
await Promise.all(compiling);
