import vm from 'node:vm';

/** Answers every look-up and call with more of itself: enough for a program to load, not to render. */
const anything = () =>
  new Proxy(() => {}, {
    get(_, name) {
      if (name === 'then') return undefined;
      return name === Symbol.toPrimitive ? () => 0 : anything();
    },
    apply: anything,
  });

const screen = { width: 390, height: 844, scale: 3, fontScale: 1 };
const hostModule = () =>
  new Proxy(
    { getConstants: () => ({ Dimensions: { window: screen, screen } }) },
    { get: (own, name) => Reflect.get(own, name) ?? (name === 'then' ? undefined : anything) },
  );

/**
 * Starts a program without a phone and tells which components it registers. An error while it loads is thrown.
 *
 * @param {string} program
 * @returns {string[]}
 */
export function registeredComponents(program) {
  const phone = vm.createContext({
    console,
    performance,
    queueMicrotask,
    setTimeout,
    clearTimeout,
    setInterval,
    clearInterval,
    RN$Bridgeless: true,
    RN$registerCallableModule() {},
    RN$handleException(/** @type {unknown} */ error) {
      throw error;
    },
    nativeFabricUIManager: anything(),
    __turboModuleProxy: hostModule,
    nativeModuleProxy: new Proxy({}, { get: hostModule }),
  });
  vm.runInContext('globalThis.global = globalThis', phone);
  vm.runInContext(program, phone);
  return phone.RN$AppRegistry.getAppKeys();
}
