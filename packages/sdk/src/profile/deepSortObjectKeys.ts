/** Sorts the keys at every level, so that equal records have equal JSON texts. */
export function deepSortObjectKeys<Value>(value: Value): Value {
  if (typeof value !== 'object' || value === null) return value;
  if (Array.isArray(value)) return value.map(deepSortObjectKeys) as Value;
  const entries = Object.entries(value).sort(([one], [other]) => (one < other ? -1 : 1));
  return Object.fromEntries(entries.map(([key, member]) => [key, deepSortObjectKeys(member)])) as Value;
}
