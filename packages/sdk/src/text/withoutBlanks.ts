/**
 * An e-mail address or a phone number as it was meant: keyboards add blanks after a word that they complete, and address
 * books group digits with blanks and mark their direction invisibly.
 */
export const withoutBlanks = (text: string): string =>
  text.replace(/[\s\u200b-\u200f\u202a-\u202e\u2066-\u2069]/g, '');
