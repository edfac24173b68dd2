interface Piece {
  text: string;
  isMatch: boolean;
}

/** Splits a text into the parts that match the pattern and those between them. */
export function splitText(text: string, pattern: RegExp): Piece[] {
  // A copy, because a global pattern would go on from its last match.
  const finder = new RegExp(pattern.source, [...new Set(`${pattern.flags}g`)].join(''));
  const pieces: Piece[] = [];
  let end = 0;
  for (const { 0: found, index } of text.matchAll(finder)) {
    if (!found) continue;
    pieces.push({ text: text.slice(end, index), isMatch: false }, { text: found, isMatch: true });
    end = index + found.length;
  }
  return [...pieces, { text: text.slice(end), isMatch: false }].filter(piece => piece.text);
}
