interface Piece {
  text: string;
  isMatch: boolean;
}

/** The text in pieces: what the pattern finds, and what stands between. */
export function splitText(text: string, pattern: RegExp): Piece[] {
  // A pattern of its own: a global one remembers where it last stopped.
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
