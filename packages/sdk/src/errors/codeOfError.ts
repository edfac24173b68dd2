import type { FailureCode } from './QXApiExecption';
import { recordInMessage } from './recordInMessage';

/**
 * The code of an error, whether a repository, a service, the host or a platform threw it. Undefined when it has none.
 * Compare codes only after reading them with this function: Android phones pass every code on as text, which becomes a
 * number again here.
 */
export function codeOfError(error: unknown): FailureCode {
  if (typeof error !== 'object' || error === null) return undefined;
  const code = recordInMessage(error)?.code ?? ('code' in error ? error.code : undefined);
  if (typeof code === 'string') return /^-?\d+$/.test(code) ? Number(code) : code;
  return typeof code === 'number' ? code : undefined;
}
