import { readdirSync, readFileSync } from 'node:fs';
import { networkModules } from './networkModules.js';

/** @import { System } from '../../../devhost/parameters' */
/** @import { createRenderer } from './createRenderer.js' */

/**
 * @typedef {{
 *   system: System,
 *   renderer: ReturnType<typeof createRenderer>,
 *   emit: (event: string, payload: unknown) => void,
 *   fetch: (address: string, request: RequestInit) => Promise<Response>,
 * }} Surroundings
 */

const declared = 'node_modules/react-native/src/private/specs_DEPRECATED/modules';
/** The names of React Native's own modules. */
const own = readdirSync(declared).flatMap(file =>
  [...readFileSync(`${declared}/${file}`, 'utf8').matchAll(/get(?:Enforcing)?<Spec>\(\s*'(\w+)'/g)].map(
    ([, name = '']) => name,
  ),
);

const screen = { width: 390, height: 844, scale: 1, fontScale: 1, densityDpi: 160 };

/** Ends each animation after a moment, unless it is endless. */
function animations() {
  /** @type {Map<number, Function>} */
  const running = new Map();
  const end = (/** @type {number} */ id, /** @type {object} */ result) => {
    running.get(id)?.(result);
    running.delete(id);
  };
  return {
    startAnimatingNode(
      /** @type {number} */ id,
      /** @type {number} */ _node,
      /** @type {{ iterations?: number, toValue?: number }} */ { iterations, toValue },
      /** @type {Function} */ tell,
    ) {
      running.set(id, tell);
      if (iterations !== -1) setTimeout(end, 50, id, { finished: true, value: toValue });
    },
    stopAnimation: (/** @type {number} */ id) => end(id, { finished: false }),
  };
}

/** A store in memory. Each plug-in starts with an empty one. */
function asyncStorage() {
  /** @type {Map<string, string>} */
  const kept = new Map();
  /** @typedef {(error: null, answer?: unknown) => void} Tell */
  return {
    multiGet: (/** @type {string[]} */ keys, /** @type {Tell} */ tell) =>
      tell(
        null,
        keys.map(key => [key, kept.get(key) ?? null]),
      ),
    multiSet(/** @type {[string, string][]} */ entries, /** @type {Tell} */ tell) {
      for (const [key, value] of entries) kept.set(key, value);
      tell(null);
    },
    multiRemove(/** @type {string[]} */ keys, /** @type {Tell} */ tell) {
      for (const key of keys) kept.delete(key);
      tell(null);
    },
    getAllKeys: (/** @type {Tell} */ tell) => tell(null, [...kept.keys()]),
  };
}

/**
 * The native modules of React Native, and of the libraries that a phone app must include, by name.
 *
 * @param {Surroundings} surroundings
 * @returns {Record<string, object>}
 */
export function nativeModules({ system, renderer, emit, fetch }) {
  /** @type {Record<string, object>} */
  const answering = {
    PlatformConstants: { getConstants: () => ({ Version: 36, osVersion: '26.0' }) },
    DeviceInfo: {
      getConstants: () => ({
        Dimensions:
          system === 'android'
            ? { windowPhysicalPixels: screen, screenPhysicalPixels: screen }
            : { window: screen, screen },
      }),
    },
    Appearance: { getColorScheme: () => 'light' },
    AppState: { getConstants: () => ({ initialAppState: 'active' }) },
    LinkingManager: { getInitialURL: async () => null, openURL: async () => {} },
    ImageLoader: { getSize: async () => (system === 'ios' ? [40, 30] : { width: 40, height: 30 }) },
    IntentAndroid: { getInitialURL: async () => null, openURL: async () => {} },
    NativeAnimatedModule: animations(),
    NativeAnimatedTurboModule: animations(),
    NativeMicrotasksCxx: { queueMicrotask },
    NativeIdleCallbacksCxx: { requestIdleCallback: setImmediate, cancelIdleCallback: clearImmediate },
    NativeDOMCxx: {
      ...renderer.manager,
      linkRootNode: (/** @type {number} */ root) => root,
      getScrollPosition: () => [0, 0],
      getScrollSize: () => [0, 0],
      getInnerSize: () => [0, 0],
    },
    NativeReactNativeFeatureFlagsCxx: {},
    ...networkModules({ system, emit, fetch }),

    RNCAsyncStorage: asyncStorage(),
    RNCClipboard: {},
    RNCNetInfo: {
      getCurrentState: async () => ({
        type: 'wifi',
        isConnected: true,
        isInternetReachable: true,
        details: {},
      }),
    },
    RNCSafeAreaContext: {},
    RNCWebViewModule: {},
    RNSVGRenderableModule: {},
    RNSVGSvgViewModule: {},
    ...(system !== 'harmony' && { RNSModule: {} }),
  };
  return Object.fromEntries([...own, ...Object.keys(answering)].map(name => [name, quiet(answering[name])]));
}

/** Adds methods that do nothing for all others that are called. */
const quiet = (module = {}) =>
  new Proxy(module, {
    get(known, method) {
      if (typeof method === 'symbol' || method === 'then') return undefined;
      return Reflect.get(known, method) ?? (method === 'getConstants' ? () => ({}) : () => {});
    },
  });
