import { readFileSync } from 'node:fs';
import vm from 'node:vm';
import { placeOf } from '../programs.js';
import { createRenderer } from './createRenderer.js';
import { limitToHermes } from './limitToHermes.js';
import { nativeModules } from './nativeModules.js';
import { hasView } from './nativeViews.js';

/** @import { PhoneApp } from './startPhoneApp.js' */

/** The phone app has its own `Error`. With this, `instanceof Error` is also true for its errors. */
const commonErrors = `
  const isOwn = Function.prototype[Symbol.hasInstance];
  Object.defineProperty(Error, Symbol.hasInstance, {
    value(value) {
      return isOwn.call(this, value) || (this === Error && Object.prototype.toString.call(value) === '[object Error]');
    },
  });`;

/**
 * Runs a plug-in's program with the development phone and React Native's own renderer.
 *
 * @param {PhoneApp} phoneApp
 * @param {string} name the program's name in `build/programs/`
 * @param {string} component the name that it registers
 * @param {(fault: string) => void} report
 */
export async function startPlugin(phoneApp, name, component, report) {
  const { system } = phoneApp;
  const program = `build/programs/${system}/${name}.js`;
  const renderer = createRenderer(system, placeOf(name, system), report);
  const tell = (/** @type {any} */ error) => report(String(error?.stack ?? error));
  /** The phone app refuses with plain records. */
  const tellRejection = (/** @type {any} */ reason) =>
    tell(reason?.stack ? reason : new Error(JSON.stringify(reason)));

  /** @type {Record<string, () => any>} */
  const callable = {};
  const emit = (/** @type {string} */ event, /** @type {unknown[]} */ ...payload) =>
    callable.RCTDeviceEventEmitter?.().emit(event, ...payload);

  const own = nativeModules({ system, renderer, emit, fetch: phoneApp.fetch });
  const modules = { ...own, ...phoneApp.modules };

  /** @type {Set<NodeJS.Timeout>} */
  const timers = new Set();
  const kept =
    (/** @type {(...args: any[]) => NodeJS.Timeout} */ start) =>
    (/** @type {unknown[]} */ ...args) => {
      const timer = start(...args);
      timers.add(timer);
      return timer;
    };

  const world = vm.createContext({
    RN$Bridgeless: true,
    RN$registerCallableModule(/** @type {string} */ name, /** @type {() => object} */ load) {
      callable[name] = load;
    },
    RN$handleException(/** @type {unknown} */ error) {
      tell(error);
      return true;
    },
    RN$inExceptionHandler: () => false,
    // HarmonyOS asks for descriptions of the views. Without them, it takes those of the libraries.
    RN$LegacyInterop_UIManager_getConstants: () => ({}),
    RN$LegacyInterop_UIManager_getConstantsForViewManager: () => null,
    __nativeComponentRegistry__hasComponent: (/** @type {string} */ name) => hasView(system, name),
    HermesInternal: { hasPromise: () => true, enablePromiseRejectionTracker() {} },
    nativeFabricUIManager: renderer.manager,
    nativeModuleProxy: new Proxy(modules, { get: (_, name) => Reflect.get(modules, name) ?? null }),
    nativeLoggingHook() {},
    nativePerformanceNow: () => performance.now(),
    setTimeout: kept(setTimeout),
    setInterval: kept(setInterval),
    clearTimeout,
    clearInterval,
    requestAnimationFrame: kept(draw => setTimeout(() => draw(performance.now()), 16)),
    cancelAnimationFrame: clearTimeout,
    TextEncoder,
    atob,
    btoa,
  });
  vm.runInContext(`globalThis.global = globalThis; ${commonErrors}`, world);
  limitToHermes(world, system);

  process.on('uncaughtException', tell);
  process.on('unhandledRejection', tellRejection);
  phoneApp.listeners.add(emit);
  const { globals, properties } = await phoneApp.begin(component);
  Object.assign(world, globals);
  try {
    vm.runInContext(readFileSync(program, 'utf8'), world, { filename: program });
    const registered = world.RN$AppRegistry.getAppKeys();
    if (registered.includes(component)) {
      world.RN$AppRegistry.runApplication(component, { rootTag: 1, initialProps: properties, fabric: true });
    } else if (registered.at(-1) !== 'LogBox') {
      // React Native registers that one itself. If it is the only one, an earlier error has mostly told why.
      tell(`"${component}" in plugin/plugins.js registers itself as "${registered.at(-1)}"`);
    }
  } catch (error) {
    tell(error);
  }

  return {
    ...renderer,
    end() {
      for (const timer of timers) clearTimeout(timer);
      phoneApp.listeners.delete(emit);
      process.off('uncaughtException', tell);
      process.off('unhandledRejection', tellRejection);
    },
  };
}
