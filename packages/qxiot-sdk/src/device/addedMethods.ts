declare global {
  interface Array<T> {
    /** Whether the list holds it, without conversion between kinds. */
    hasElement(element: T): boolean;
  }
  interface String {
    /** The text with the parameters in place of their names, such as "${name}". What has no parameter stays. */
    templateStringWithParams(params: Record<string, unknown>): string;
  }
}

/** Hidden from loops over a list's members, which would otherwise meet a function. */
const add = (prototype: object, name: string, value: (...args: never[]) => unknown) =>
  Object.defineProperty(prototype, name, { value, configurable: true, writable: true, enumerable: false });

add(Array.prototype, 'hasElement', function (this: unknown[], element: unknown) {
  return this.some(one => one === element);
});

add(String.prototype, 'templateStringWithParams', function (this: string, params: Record<string, unknown>) {
  return this.replace(/\$\{([^}]*)\}/g, (placeholder, name) =>
    Object.hasOwn(params, name) ? String(params[name]) : placeholder,
  );
});

export {};
