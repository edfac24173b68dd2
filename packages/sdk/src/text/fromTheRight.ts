export const rightToLeftMark = '\u200f';

/** The start of each line whose first letter is a Latin, Greek or Cyrillic one, and a later one Arabic or Hebrew. */
const startAtTheLeft = /^(?=[^A-Za-z\u00c0-\u08ff\n]*[A-Za-z\u00c0-\u058f].*[\u0590-\u08ff])/gm;

/**
 * Keeps an Arabic or Hebrew line in order that begins with a foreign name. Without the mark, phones take its direction
 * from its first letter. Lines without Arabic or Hebrew letters stay as they are, such as "Thank you!" and "+86 138".
 */
export const fromTheRight = (text: string): string => text.replace(startAtTheLeft, rightToLeftMark);
