/**
 * One value of a log line: structured values as JSON text, anything else as plain text. An error is written as its
 * code and message: those of HTTP clients would otherwise bring the whole request along, with headers and body.
 */
export function formatValue(value: unknown): string {
  if (typeof value !== 'object' || value === null) return String(value);
  try {
    return jsonText(value);
  } catch {
    return `[Object ${value.constructor?.name ?? 'Object'}]`;
  }
}

export function jsonText(value: unknown): string {
  return JSON.stringify(value, function (this: Record<string, unknown>, key, written) {
    const original = this[key];
    return original instanceof Error ? codeAndMessage(original) : written;
  });
}

const codeAndMessage = (error: Error & { code?: unknown }) => ({ code: error.code, message: error.message });
