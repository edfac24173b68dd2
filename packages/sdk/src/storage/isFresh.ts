/**
 * Whether less than its lifetime has passed since something was kept. What is dated in the future was kept while the
 * phone's clock was wrong, and nothing tells its age.
 */
export function isFresh(keptAt: number, lifetimeMs: number, now = Date.now()): boolean {
  const age = now - keptAt;
  return age >= 0 && age < lifetimeMs;
}
