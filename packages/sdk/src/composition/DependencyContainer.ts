/** Knows how to build what each key stands for. Nothing is built before somebody asks for it. */
export class DependencyContainer {
  private readonly builders = new Map<symbol, () => unknown>();

  /** Built anew for each that asks. */
  bind(key: symbol, build: () => unknown): void {
    this.builders.set(key, build);
  }

  /** Built for the first that asks, and kept. */
  bindSingleton(key: symbol, build: () => unknown): void {
    let kept: { built: unknown } | undefined;
    this.bind(key, () => {
      kept ??= { built: build() };
      return kept.built;
    });
  }

  get<Built>(key: symbol): Built {
    const build = this.builders.get(key);
    if (!build) throw new Error(`Nothing is bound to ${key.description}`);
    return build() as Built;
  }
}
