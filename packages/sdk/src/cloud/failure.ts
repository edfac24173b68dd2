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
