/**
 * Formats one value of a log line: objects as JSON, all else as plain text. Of an error only code and message are
 * written, since an HTTP error also holds the request with its headers and body.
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
