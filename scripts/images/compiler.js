import { spawnSync } from 'node:child_process';
import { createRequire } from 'node:module';
import { dirname, join } from 'node:path';

const files = { linux: 'linux64-bin/hermesc', darwin: 'osx-bin/hermesc', win32: 'win64-bin/hermesc.exe' };
const file = join(
  dirname(createRequire(import.meta.url).resolve('hermes-compiler/package.json')),
  'hermesc',
  files[/** @type {keyof typeof files} */ (process.platform)],
);

/** Hermes' compiler, where it can run: for Linux, there is one for x86-64 only. */
export const compiler = spawnSync(file, ['--version']).status === 0 ? file : undefined;
