declare global {
  interface Array<T> {
    /** Whether the element is in the list. The number 1 isn't the same as the text "1". */
    hasElement(element: T): boolean;
  }
  interface String {
    /** Replaces each placeholder, such as "${name}", by the parameter of that name. Others stay as they are. */
    templateStringWithParams(params: Record<string, unknown>): string;
  }
}

/** Adds a method that `for … in` loops skip, as they skip all other methods. */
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
