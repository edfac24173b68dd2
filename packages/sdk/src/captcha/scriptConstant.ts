const escapes: Record<string, string> = { '<': '\\u003c', '\u2028': '\\u2028', '\u2029': '\\u2029' };

/** A value from outside as a constant in a page's script: nothing in it can end the constant or the script. */
export const scriptConstant = (value: unknown): string =>
  JSON.stringify(value).replace(/[<\u2028\u2029]/g, character => escapes[character] ?? character);
