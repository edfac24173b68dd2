import type { Edition } from '../cloud/Edition';

/** Builds something once for each edition, when it is first asked for. */
export function perEdition<Built extends object>(build: (edition: Edition) => Built) {
  const kept = new Map<Edition, Built>();
  return (edition: Edition): Built => {
    const built = kept.get(edition) ?? build(edition);
    kept.set(edition, built);
    return built;
  };
}
