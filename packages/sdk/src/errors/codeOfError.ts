import type { FailureCode } from './QXApiExecption';
import { recordInMessage } from './recordInMessage';

/**
 * The code of whatever was thrown, if it has one: by a repository, a service, the host or a platform. Android phones
 * hand on every code as a text. Whoever compares codes reads them here, where a number is one again.
 */
export function codeOfError(error: unknown): FailureCode {
  if (typeof error !== 'object' || error === null) return undefined;
  const code = recordInMessage(error)?.code ?? ('code' in error ? error.code : undefined);
  if (typeof code === 'string') return /^-?\d+$/.test(code) ? Number(code) : code;
  return typeof code === 'number' ? code : undefined;
}
