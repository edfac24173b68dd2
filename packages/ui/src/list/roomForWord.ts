import { rightToLeftMark } from '@norvane/sdk/src/text/fromTheRight';
import { keptTogether } from '@norvane/sdk/src/text/keptTogether';
import type { TextLayoutEvent } from 'react-native';

/** Scripts that have no blanks between words, so lines may break anywhere. */
const breaksAnywhere = /[\u0e00-\u109f\u1780-\u17ff\u2e80-\uffdc]/;

/** The width of the widest word that was broken over several lines; 0 if none was. */
export function roomForWord(text: string, { lines }: TextLayoutEvent['nativeEvent']): number {
  // The lines contain the text as `Text` has drawn it, which can begin with a mark that takes no room.
  const drawn = keptTogether(text);
  let end = 0;
  const parts = lines.map(line => {
    const letters = line.text.replace(rightToLeftMark, '').trim();
    const start = drawn.indexOf(letters, end);
    end = start + letters.length;
    return { start, end, letterWidth: line.width / Math.max(1, letters.length) };
  });
  const widths = [...drawn.matchAll(/[^\s\u00ad\u200b-]+/g)].map(({ 0: word, index }) => {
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
  // Phones round widths to whole pixels.
  return widest && Math.ceil(widest) + 1;
}
