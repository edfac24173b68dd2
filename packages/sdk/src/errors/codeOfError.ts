import { recordInMessage } from './recordInMessage';

/** The code of whatever was thrown, if it has one: by a repository, a service, the host or a platform. */
export function codeOfError(error: unknown): unknown {
  if (typeof error !== 'object' || error === null) return undefined;
  return recordInMessage(error)?.code ?? ('code' in error ? error.code : undefined);
}
