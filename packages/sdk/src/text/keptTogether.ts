/** A text whose lines end neither within "E-Mail" nor between a bracketed number and its unit, as in "(58 s)". */
export const keptTogether = (text: string) =>
  text
    .replace(/(^|[^\p{L}\d])(\p{L})-(?=\p{L})/gu, '$1$2\u2011')
    .replace(/([(（]\d+) (?=\S+[)）])/g, '$1\u00a0');
