import vm from 'node:vm';

/** @import { System } from '../../../devhost/parameters' */

/**
 * What Node has and Hermes doesn't, the engine that phones run an image on. The names that it knows stand as one long
 * text in its library: HarmonyOS's React Native brings that as `libs/arm64-v8a/libhermesvm.so`, of the same version as
 * the engine for Android and iOS. Compare again when React Native is updated.
 */
const lacking = [
  'Array.fromAsync',
  'Array.prototype.toSorted',
  'ArrayBuffer.prototype.resize',
  'ArrayBuffer.prototype.transfer',
  'Map.groupBy',
  'Object.groupBy',
  'Promise.try',
  'Promise.withResolvers',
  'RegExp.escape',
  'Uint8Array.fromBase64',
  'Uint8Array.fromHex',
  ...['Atomics', 'FinalizationRegistry', 'Float16Array', 'Iterator', 'SharedArrayBuffer', 'WebAssembly'],
];

/** What Android and iOS lend Hermes of `Intl`. HarmonyOS has nothing of it. */
const known = ['Collator', 'DateTimeFormat', 'NumberFormat', 'getCanonicalLocales'];

/** Takes away what would work here and fail on a phone. @param {vm.Context} world @param {System} system */
export function limitToHermes(world, system) {
  const formats = Object.getOwnPropertyNames(Intl).filter(name => !known.includes(name));
  const ofIntl = system === 'harmony' ? ['Intl'] : formats.map(name => `Intl.${name}`);
  for (const name of [...lacking, ...ofIntl]) vm.runInContext(`delete ${name}`, world);
}
