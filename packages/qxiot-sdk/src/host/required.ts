/** Returns a host module or method, and throws if this phone app lacks it: otherwise callers would wait for ever. */
export function required<Value>(value: Value | null | undefined): Value {
  if (value === null || value === undefined) throw new Error('Native method not found.');
  return value;
}
