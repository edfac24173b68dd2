/** Hosts answer a record either as an object or as its JSON text; null stands for "nothing kept". */
export function getObjectFromJson(value: unknown): unknown {
  return typeof value === 'string' ? JSON.parse(value) : value;
}
