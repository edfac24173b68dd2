/** Logs the key and never the value, which may be a token. */
export const logOperation =
  (backend: string) =>
  (operation: string, keys: string | string[] = [], note = '') =>
    console.debug(`${backend} ${operation}`, [keys].flat().join(), note);
