const escapes: Record<string, string> = { '<': '\\u003c', '\u2028': '\\u2028', '\u2029': '\\u2029' };

/**
 * Writes a value from outside as a constant for a page's script. Nothing in the value can end the constant or the
 * script.
 */
export const scriptConstant = (value: unknown): string =>
  JSON.stringify(value).replace(/[<\u2028\u2029]/g, character => escapes[character] ?? character);
