/**
 * Removes blanks and invisible marks from an e-mail address or phone number. Keyboards add a blank after a completed
 * word, and address books group digits and mark their direction.
 */
export const withoutBlanks = (text: string): string =>
  text.replace(/[\s\u200b-\u200f\u202a-\u202e\u2066-\u2069]/g, '');
