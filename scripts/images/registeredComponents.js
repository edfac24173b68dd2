import vm from 'node:vm';

/** An object that returns more of itself for each property and call. With that, a program can load, but not render. */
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
 * Runs a program without a phone and returns the names of the components that it registers. Throws any error of the
 * program.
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
