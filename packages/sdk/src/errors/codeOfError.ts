/** The code of whatever was thrown, if it has one: by a repository, a service, the host or a platform. */
export function codeOfError(error: unknown): unknown {
  return typeof error === 'object' && error !== null && 'code' in error ? error.code : undefined;
}
