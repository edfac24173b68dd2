/** A text whose lines end neither within "E-Mail" nor between a bracketed number and its unit, as in "(58 s)". */
export const keptTogether = (text: string) =>
  text
    // For letters of all scripts, the compiled pattern would take 25 KB and be slow.
    .replace(/\b([a-z])-(?=[a-z])/gi, '$1\u2011')
    .replace(/([(（]\d+) (?=\S+[)）])/g, '$1\u00a0');
