/** What this host offers. Callers wait for answers: without somebody to ask they learn it at once. */
export function required<Value>(value: Value | null | undefined): Value {
  if (value === null || value === undefined) throw new Error('Native method not found.');
  return value;
}
