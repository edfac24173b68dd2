/** Removes nulls from records and lists at every level, so that code only has to deal with missing values. */
export function withoutNulls(value: unknown): unknown {
  if (Array.isArray(value)) return value.filter(isKnown).map(withoutNulls);
  if (typeof value !== 'object' || value === null) return value ?? undefined;
  const known = Object.entries(value).filter(([, member]) => isKnown(member));
  return Object.fromEntries(known.map(([name, member]) => [name, withoutNulls(member)]));
}

const isKnown = (value: unknown) => value !== null && value !== undefined;
