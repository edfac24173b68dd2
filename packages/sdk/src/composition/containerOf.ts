/** A typed look-up by key. Each binding decides whether it returns a singleton or a new instance. */
export const containerOf = <Bindings extends Record<string, () => unknown>>(bindings: Bindings) => ({
  get<Key extends keyof Bindings>(key: Key) {
    const build = bindings[key];
    if (!build) throw new Error(`Nothing is bound to ${String(key)}`);
    return build() as ReturnType<Bindings[Key]>;
  },
});
