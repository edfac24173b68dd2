import { QXApiExecption } from '../errors/QXApiExecption';

/** What can be told of a rejection, whoever made it; also all that a log may show of it. */
export interface Failure {
  code?: unknown;
  message?: unknown;
}

export function failureOf(reason: unknown): Failure {
  if (reason instanceof QXApiExecption) return { code: reason.code, message: reason.msg };
  if (typeof reason !== 'object' || reason === null) return {};
  const { code, message }: Failure = reason;
  return { code, message };
}

/** HarmonyOS hosts put the record of a failure into its message, as JSON text. Any other message holds none. */
export function recordInMessage({ message }: Failure): (Failure & { msg?: unknown }) | undefined {
  try {
    const record: unknown = JSON.parse(String(message));
    return typeof record === 'object' && record !== null ? record : undefined;
  } catch {
    return undefined;
  }
}
