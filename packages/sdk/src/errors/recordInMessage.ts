interface FailureRecord {
  code?: unknown;
  message?: unknown;
  msg?: unknown;
}

/** HarmonyOS hosts put the record of a failure into its message, as JSON text. Any other message holds none. */
export function recordInMessage({ message }: { message?: unknown }): FailureRecord | undefined {
  try {
    const record: unknown = JSON.parse(String(message));
    return typeof record === 'object' && record !== null ? record : undefined;
  } catch {
    return undefined;
  }
}
