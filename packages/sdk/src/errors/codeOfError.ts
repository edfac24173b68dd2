import { recordInMessage } from './recordInMessage';

/**
 * The code of an error, whether a repository, a service, the host or a platform threw it. Undefined when it has none.
 */
export function codeOfError(error: unknown): unknown {
  if (typeof error !== 'object' || error === null) return undefined;
  return recordInMessage(error)?.code ?? ('code' in error ? error.code : undefined);
}
