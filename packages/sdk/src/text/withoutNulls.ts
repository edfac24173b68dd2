/** What is null counts as missing, in records as well as in lists. */
export function withoutNulls(value: unknown): unknown {
  if (Array.isArray(value)) return value.filter(isKnown).map(withoutNulls);
  if (typeof value !== 'object' || value === null) return value ?? undefined;
  const known = Object.entries(value).filter(([, member]) => isKnown(member));
  return Object.fromEntries(known.map(([name, member]) => [name, withoutNulls(member)]));
}

const isKnown = (value: unknown) => value !== null && value !== undefined;
