/**
 * Whether something was stored less than `lifetimeMs` ago. A time in the future means that the phone's clock was wrong,
 * so the age is unknown and this is false.
 */
export function isFresh(keptAt: number, lifetimeMs: number, now = Date.now()): boolean {
  const age = now - keptAt;
  return age >= 0 && age < lifetimeMs;
}
