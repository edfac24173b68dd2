/** Debug lines name the key and never the value: tokens are kept here too. */
export const logOperation =
  (backend: string) =>
  (operation: string, keys: string | string[] = [], note = '') =>
    console.debug(`${backend} ${operation}`, [keys].flat().join(), note);
