import type { TextLayoutEvent } from 'react-native';

/** Scripts without blanks between their words break anywhere. */
const breaksAnywhere = /[\u0e00-\u109f\u1780-\u17ff\u2e80-\uffdc]/;

/** How wide the widest word is that is broken over several lines; 0 when none is. */
export function roomForWord(title: string, { lines }: TextLayoutEvent['nativeEvent']): number {
  let end = 0;
  const parts = lines.map(line => {
    const letters = line.text.trim();
    const start = title.indexOf(letters, end);
    end = start + letters.length;
    return { start, end, letterWidth: line.width / Math.max(1, letters.length) };
  });
  const widths = [...title.matchAll(/[^\s\u00ad\u200b-]+/g)].map(({ 0: word, index }) => {
    const pieces = parts
      .map(part => ({
        letters: Math.min(part.end, index + word.length) - Math.max(part.start, index),
        letterWidth: part.letterWidth,
      }))
      .filter(({ letters }) => letters > 0);
    if (pieces.length < 2 || breaksAnywhere.test(word)) return 0;
    return pieces.reduce((sum, { letters, letterWidth }) => sum + letters * letterWidth, 0);
  });
  const widest = Math.max(0, ...widths);
  // A phone rounds widths to its pixels.
  return widest && Math.ceil(widest) + 1;
}
