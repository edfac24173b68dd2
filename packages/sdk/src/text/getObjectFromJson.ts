/** Reads a record that hosts send as an object or as JSON text. Null stays null. */
export function getObjectFromJson(value: unknown): unknown {
  return typeof value === 'string' ? JSON.parse(value) : value;
}
