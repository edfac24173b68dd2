/**
 * A hyphen after a single letter. The range reaches from "À" over Greek, Cyrillic and Hebrew to "ỿ". For phones, `\p{L}`
 * would be compiled to a long and slow pattern.
 */
const shortHyphen = /(?<![\w\u00c0-\u1eff])([A-Za-z\u00c0-\u1eff])-(?=[A-Za-z\u00c0-\u1eff])/g;
const bracketedNumber = /([(（]\d+) (?=\S+[)）])/g;

/** A text whose lines end neither within "E-Mail" nor between a bracketed number and its unit, as in "(58 s)". */
export function keptTogether(text: string): string {
  // This runs for every text that is drawn. Looking for a hyphen first takes a quarter of the time.
  const joined = text.includes('-') ? text.replace(shortHyphen, '$1\u2011') : text;
  return joined.replace(bracketedNumber, '$1\u00a0');
}
