/** Look-ups by key. What stands under a key decides whether it is built once or for each look-up. */
export const containerOf = <Bindings extends Record<string, () => unknown>>(bindings: Bindings) => ({
  get<Key extends keyof Bindings>(key: Key) {
    const build = bindings[key];
    if (!build) throw new Error(`Nothing is bound to ${String(key)}`);
    return build() as ReturnType<Bindings[Key]>;
  },
});
