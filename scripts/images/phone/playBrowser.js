/**
 * Defines the parts of a browser that the development phone needs to load.
 *
 * @param {string} address the address of its page
 */
export function playBrowser(address) {
  /** @type {Map<string, string>} */
  const kept = new Map();
  const page = new EventTarget();
  const { fetch } = globalThis;
  const browser = {
    window: globalThis,
    location: new URL(address),
    history: { state: null, replaceState() {} },
    navigator: {},
    document: { adoptedStyleSheets: [], addEventListener() {} },
    localStorage: {
      getItem: (/** @type {string} */ key) => kept.get(key) ?? null,
      setItem: (/** @type {string} */ key, /** @type {string} */ value) => void kept.set(key, value),
      removeItem: (/** @type {string} */ key) => void kept.delete(key),
    },
    CSSStyleSheet: class {
      replaceSync() {}
    },
    XMLHttpRequest: class {
      send() {}
    },
    addEventListener: page.addEventListener.bind(page),
    dispatchEvent: page.dispatchEvent.bind(page),
    fetch: (/** @type {string} */ place, /** @type {RequestInit} */ request) =>
      fetch(new URL(place, address), request),
  };
  for (const [name, value] of Object.entries(browser)) {
    Object.defineProperty(globalThis, name, { value, configurable: true, writable: true });
  }
}
