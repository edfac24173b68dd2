import { QXApiExecption } from '../errors/QXApiExecption';

/**
 * The code and message of a rejection, wherever it comes from. Logs show nothing else of it, since the rest may be
 * private.
 */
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
