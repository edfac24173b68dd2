import type { Edition } from '../cloud/Edition';

/** A lazy singleton for each edition. */
export function perEdition<Built extends object>(build: (edition: Edition) => Built) {
  const kept = new Map<Edition, Built>();
  return (edition: Edition): Built => {
    const built = kept.get(edition) ?? build(edition);
    kept.set(edition, built);
    return built;
  };
}
