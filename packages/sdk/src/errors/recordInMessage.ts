interface FailureRecord {
  code?: unknown;
  message?: unknown;
  msg?: unknown;
}

/** HarmonyOS hosts put code and text of an error into its message, as JSON. Undefined for any other message. */
export function recordInMessage({ message }: { message?: unknown }): FailureRecord | undefined {
  try {
    const record: unknown = JSON.parse(String(message));
    return typeof record === 'object' && record !== null ? record : undefined;
  } catch {
    return undefined;
  }
}
