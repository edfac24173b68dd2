import type { Edition } from '../cloud/Edition';

/** Builds when first called for an edition, and keeps what was built for that one. */
export function perEdition<Built extends object>(build: (edition: Edition) => Built) {
  const kept = new Map<Edition, Built>();
  return (edition: Edition): Built => {
    const built = kept.get(edition) ?? build(edition);
    kept.set(edition, built);
    return built;
  };
}
