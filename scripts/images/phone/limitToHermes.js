import vm from 'node:vm';

/** @import { System } from '../../../devhost/parameters' */

/**
 * Parts of JavaScript that Node has, but not Hermes, the engine on phones. To check this list after an update of React
 * Native, search for the names in `libs/arm64-v8a/libhermesvm.so`. It is in the `.har` archive of React Native for
 * HarmonyOS, and contains the names of all properties that Hermes has.
 */
const lacking = [
  'Array.fromAsync',
  'Array.prototype.toSorted',
  'ArrayBuffer.prototype.resize',
  'ArrayBuffer.prototype.transfer',
  'Map.groupBy',
  'Map.prototype.getOrInsert',
  'Math.sumPrecise',
  'Object.groupBy',
  'Promise.try',
  'Promise.withResolvers',
  'RegExp.escape',
  'Uint8Array.fromBase64',
  'Uint8Array.fromHex',
  'Uint8Array.prototype.toBase64',
  'Uint8Array.prototype.toHex',
  'Atomics',
  'DisposableStack',
  'FinalizationRegistry',
  'Float16Array',
  'Iterator',
  'SharedArrayBuffer',
  'Temporal',
  'WebAssembly',
];

/** Newer versions of Node have methods such as `map` on all iterators. */
const withoutIteratorMethods = `{
  const iterators = Object.getPrototypeOf(Object.getPrototypeOf([].values()));
  for (const name of Object.getOwnPropertyNames(iterators)) delete iterators[name];
}`;

/** The parts of `Intl` on Android and iOS. HarmonyOS has no `Intl`. */
const known = ['Collator', 'DateTimeFormat', 'NumberFormat', 'getCanonicalLocales'];

/**
 * Deletes what Hermes lacks, so that a program which needs it fails here as well.
 *
 * @param {vm.Context} world
 * @param {System} system
 */
export function limitToHermes(world, system) {
  const formats = Object.getOwnPropertyNames(Intl).filter(name => !known.includes(name));
  const ofIntl = system === 'harmony' ? ['Intl'] : formats.map(name => `Intl.${name}`);
  for (const name of [...lacking, ...ofIntl]) vm.runInContext(`delete ${name}`, world);
  vm.runInContext(withoutIteratorMethods, world);
}
