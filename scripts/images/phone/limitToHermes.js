import vm from 'node:vm';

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

/** Android and iOS lend Hermes these three. HarmonyOS has no `Intl` at all. */
const knownOfIntl = ['Collator', 'DateTimeFormat', 'NumberFormat', 'getCanonicalLocales'];

/** @import { System } from '../../../devhost/parameters' */

/** Takes away what would work here and fail on a phone. @param {vm.Context} world @param {System} system */
export function limitToHermes(world, system) {
  const limit = (
    /** @type {string[]} */ names,
    /** @type {string[]} */ known,
    /** @type {boolean} */ hasIntl,
  ) => {
    for (const path of names) {
      const name = path.replace(/.*\./, '');
      const owner = path
        .split('.')
        .slice(0, -1)
        .reduce((/** @type {any} */ found, part) => found?.[part], globalThis);
      if (owner) delete owner[name];
    }
    for (const name of Object.getOwnPropertyNames(Intl)) {
      if (!known.includes(name)) Reflect.deleteProperty(Intl, name);
    }
    if (!hasIntl) Reflect.deleteProperty(globalThis, 'Intl');
  };
  const given = [lacking, knownOfIntl, system !== 'harmony'].map(value => JSON.stringify(value));
  vm.runInContext(`(${limit})(${given})`, world);
}
