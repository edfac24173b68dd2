/**
 * Formats one value of a log line: objects as JSON, all else as plain text. Of an error only code and message are
 * written, since an HTTP error also holds the request with its headers and body.
 */
export function formatValue(value: unknown): string {
  if (typeof value !== 'object' || value === null) return String(value);
  const name = () => value.constructor.name;
  return ifReadable(() => jsonText(value)) ?? `[Object ${ifReadable(name) ?? 'Object'}]`;
}

/**
 * Hosts also reject with plain records, which can hold the request as well. Of these, only what names the failure is
 * kept. Other values are returned as they are.
 */
export function nameOfFailure(value: unknown): unknown {
  if (typeof value !== 'object' || value === null || value instanceof Error) return value;
  const named = ifReadable(() => {
    const { type, code, msg, message } = value as Record<string, unknown>;
    return code !== undefined && (msg ?? message) !== undefined ? { type, code, msg, message } : value;
  });
  return named ?? value;
}

export function jsonText(value: unknown): string {
  return JSON.stringify(value, function (this: Record<string, unknown>, key, written) {
    const original = this[key];
    return original instanceof Error ? codeAndMessage(original) : written;
  });
}

/** Objects of the host can fail when a field is read. That must not break the work that a log line reports. */
function ifReadable<Result>(read: () => Result): Result | undefined {
  try {
    return read();
  } catch {
    return undefined;
  }
}

const codeAndMessage = (error: Error & { code?: unknown }) => ({ code: error.code, message: error.message });
