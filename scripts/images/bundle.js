// Builds the program images for the system given on the command line.
import { execFile } from 'node:child_process';
import { mkdirSync, rmSync } from 'node:fs';
import { createRequire } from 'node:module';
import { dirname, join } from 'node:path';
import { promisify } from 'node:util';
// @ts-expect-error: it has no types.
import { unstable_buildBundleWithConfig as bundle } from '@react-native/community-cli-plugin';
import { plugins } from '../../plugin/plugins.js';
import { metroConfig } from './metroConfig.js';
import { programsOf } from './programs.js';

const [system = '', ...names] = process.argv.slice(2);
const config = metroConfig(process.cwd(), system);

const compilers = { linux: 'linux64-bin/hermesc', darwin: 'osx-bin/hermesc', win32: 'win64-bin/hermesc.exe' };
const compiler = join(
  dirname(createRequire(import.meta.url).resolve('hermes-compiler/package.json')),
  'hermesc',
  compilers[/** @type {keyof typeof compilers} */ (process.platform)],
);

// The JavaScript from which the images are compiled. `npm run try-images` runs it.
const folder = join('build', 'programs', system);
mkdirSync(folder, { recursive: true });

const compiling = [];
for (const [name, { entryFile }] of programsOf(names)) {
  const isPlugin = name in plugins;
  const place = isPlugin ? join('build', name, system) : folder;
  const program = join(folder, `${name}.js`);
  // If this fails, nobody shall take what an earlier build has made for new.
  for (const old of isPlugin ? [place, program] : []) rmSync(old, { recursive: true, force: true });
  mkdirSync(place, { recursive: true });
  await bundle(
    { platform: system, entryFile, dev: false, minify: false, bundleOutput: program, assetsDest: place },
    config,
  );
  if (!isPlugin) continue;
  const output = join(place, 'index.hbc');
  compiling.push(promisify(execFile)(compiler, ['-O', '-w', '-emit-binary', '-out', output, program]));
}
await Promise.all(compiling);
