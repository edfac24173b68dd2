const rightToLeftLetter = /[\u0590-\u08ff]/;
/** The start of each line whose first letter is a Latin, Greek or Cyrillic one. */
const startAtTheLeft = /^(?=[^A-Za-z\u00c0-\u08ff\n]*[A-Za-z\u00c0-\u058f])/gm;
export const rightToLeftMark = '\u200f';

/**
 * Keeps an Arabic or Hebrew text in order that begins with a foreign name. Without the mark, phones take the direction
 * of a line from its first letter. Texts without Arabic or Hebrew letters stay as they are, such as "AB." and "+86 138".
 */
export const fromTheRight = (text: string): string =>
  rightToLeftLetter.test(text) ? text.replace(startAtTheLeft, rightToLeftMark) : text;
